namespace Game.Battle;

/// <summary>A bomb that walks to the nearest foe and explodes when it touches one, or when its time is over.</summary>
public sealed class HeroFollowBombBullet : HeroExplosiveBullet
{
    private const float SearchInterval = 1;

    private Foe? _targetFoe;
    private float _currentCheckDelay;

    public HeroFollowBombBulletStatus status { get; private set; }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        GameSoundManager.playSFX(CommonDefine.BuzhixianjingSFX);
        status = HeroFollowBombBulletStatus.Prepare;
        Play("boom1");
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        var over = Clock.Passed(dt);
        switch (status)
        {
            case HeroFollowBombBulletStatus.Prepare when over:
                status = HeroFollowBombBulletStatus.Follow;
                Clock.Start(bulletConfig.effectTime > 0 ? bulletConfig.effectTime : float.MaxValue);
                playAnime("boom4", true);
                Search();
                break;

            case HeroFollowBombBulletStatus.Follow when over || Toucher != null:
                status = HeroFollowBombBulletStatus.Over;
                Explode("boom3");
                break;

            case HeroFollowBombBulletStatus.Follow:
                Walk(dt);
                break;

            case HeroFollowBombBulletStatus.Over when over:
                deleteDirty();
                break;
        }
    }

    private void Walk(float dt)
    {
        if (_targetFoe is { active: true, assailable: true } foe)
        {
            scaleX = foe.xy.X > xy.X ? 1 : -1;
            node.x += scaleX * instanceData.speed * dt;
        }
        else if ((_currentCheckDelay += dt) >= SearchInterval)
        {
            Search();
        }
    }

    /// <summary>Searches on behalf of the hero, because the copy of him who threw the bomb may be gone by now.</summary>
    private void Search() => (_targetFoe, _currentCheckDelay) = (battleObject.hero.findNearestTarget(this), 0);
}

public enum HeroFollowBombBulletStatus
{
    None = 0,
    Prepare = 1,
    Follow = 2,
    Over = 4,
}
