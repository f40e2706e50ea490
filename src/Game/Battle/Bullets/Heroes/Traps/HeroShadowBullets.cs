namespace Game.Battle;

/// <summary>
/// A shadow of the hero that dashes ahead with each of its strikes. At the end of its time it strikes on the spot.
/// </summary>
public class HeroShadowBullet : HeroSkillBullet
{
    public const float maxRange = 1000;

    private const float DashTime = 0.1f;
    private const int Strikes = 4;

    /// <summary>
    /// The longest time that it strikes on the spot, in seconds. In a wave that nobody wins, shadows would otherwise pile up.
    /// </summary>
    private const float LongestStay = 60;

    private int _aniIndex;
    private float stayed;
    private float _currentAniDelay;
    private bool waveOver;

    public HeroShadowBulletStatus status { get; private set; }

    public float currentRange { get; private set; }

    public HeroNode? heroNode { get; private set; }

    public bool isFacingRight => instanceData.angle is > 270 or < 90;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    /// <summary>Seconds between two strikes.</summary>
    protected virtual float _aniDelay => 0.3f;

    protected virtual int Facing => SourceFacing;

    protected override DamageType DamageType => DamageType.Multiple;

    public override void updateNodePosition(float dt)
    {
        heroNode?.rotation = -node.rotation;
        if (status != HeroShadowBulletStatus.Stay || _currentAniDelay >= DashTime)
            return;

        var step = instanceData.speed * dt * scaleX;
        node.x += step;
        currentRange += MathF.Abs(step);
        if (currentRange >= maxRange)
            deleteDirty();
    }

    protected override void popNode()
    {
        angle = 0;
        base.popNode();
        bulletNode.displayNode?.visible = false;
        node.size = bulletConfig.size;
        scaleX = Facing;
        if (SourceHero is not { } hero)
            return;

        var look = heroNode = mainNode.popHeroNode(hero, unitType);
        node.addChild(look);
        look.xy = Vector2.Zero;
        if (look.sa != null)
            Hero.Shade(look.sa);
        Scope.Defer(() => mainNode.pushHeroNode(look));
        Strike();
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        (status, stayed) = (HeroShadowBulletStatus.Stay, 0);
        Clock.Start(bulletConfig.effectTime > 0 ? bulletConfig.effectTime : float.MaxValue);
        OnWaveOver(() => waveOver = true);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
            status = HeroShadowBulletStatus.StayOver;
        if (status == HeroShadowBulletStatus.StayOver && (waveOver || (stayed += dt) > LongestStay))
            deleteDirty();
        if ((_currentAniDelay += dt) >= _aniDelay)
            Strike();
    }

    private void Strike()
    {
        _currentAniDelay = 0;
        heroNode?.sa?.setAnimation($"atk{_aniIndex++ % Strikes + 1}", false);
    }
}

/// <summary>A slower shadow that moves in the direction of its shot.</summary>
public sealed class HeroShadowAttackBullet : HeroShadowBullet
{
    protected override float _aniDelay => 0.6f;
    protected override int Facing => (instanceData.locus is { } path ? MathF.Cos(path.radian) > 0 : isFacingRight) ? 1 : -1;
}

public enum HeroShadowBulletStatus
{
    None = 0,
    Stay = 2,
    StayOver = 3,
}
