using Game.Core;

namespace Game.Battle.Bullets;

/// <summary>A pool that hurts again and again whoever stands in it.</summary>
public class PoisonBullet : Bullet
{
    /// <summary>The pool is drawn with that radius.</summary>
    internal const float DrawnRadius = 3.6f;

    internal const float FadeTime = 0.5f;

    private int _status;

    /// <summary>One of <see cref="PoisonBulletStatus"/>.</summary>
    public int status
    {
        get => _status;
        private set
        {
            if (_status == value)
                return;

            _status = value;
            _currentDelay = 0;
            switch (value)
            {
                case PoisonBulletStatus.Appear:
                    sa?.setAlpha(1);
                    _delay = playAnime("appear", false);
                    break;

                case PoisonBulletStatus.Stay:
                    playAnime("hold", true);
                    _delay = bulletConfig.time - _delay - FadeTime;
                    break;

                case PoisonBulletStatus.Disappear:
                    _delay = FadeTime;
                    break;

                case PoisonBulletStatus.Over:
                    sa?.setAlpha(0);
                    deleteDirty();
                    break;
            }
        }
    }

    public override string zLayer => SortingLayer.GroundEffect;

    protected override bool playsAtOnce => false;

    protected override void prepareCreate()
    {
        base.prepareCreate();
        bulletType = BulletType.Circle;
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        _damageObject.damageType = DamageType.MultipleTimes;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        if (sa != null)
            sa.scale = radius / DrawnRadius;
        _damageObject.damageFrequency = bulletConfig.interval;
        status = PoisonBulletStatus.Appear;
    }

    protected override void pushExtraParts(bool dispose)
    {
        _status = PoisonBulletStatus.None;
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        var passed = Passed(dt);
        if (status == PoisonBulletStatus.Disappear)
            FadeOut();
        if (passed && status is > PoisonBulletStatus.None and < PoisonBulletStatus.Over)
            status++;
    }
}

public static class PoisonBulletStatus
{
    public const int None = 0;
    public const int Appear = 1;
    public const int Stay = 2;
    public const int Disappear = 3;
    public const int Over = 4;
}
