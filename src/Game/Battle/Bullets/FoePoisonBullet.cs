/*
 * Runs a pool through numbered phases, from a warning through opening, lying and fading to its
 * deletion. The status setter does the work of entering a phase and sets most of the waits in
 * _delay; enableUpdate lets the time pass and raises the status by one. The numbers must therefore
 * stay consecutive and in the order of play.
 */
using Game.Core;

namespace Game.Battle.Bullets;

/// <summary>Marked ground on which a pool opens that hurts again and again whoever stands in it.</summary>
public class FoePoisonBullet : FoeBaseBullet
{
    private int _status;

    /// <summary>One of <see cref="FoePoisonBulletStatus"/>.</summary>
    public int status
    {
        get => _status;
        private set
        {
            if (_status == value)
                return;

            _status = value;
            // Each phase counts its wait from zero; time left over from the phase before is
            // dropped.
            _currentDelay = 0;
            switch (value)
            {
                case FoePoisonBulletStatus.Warning:
                    Disarm();
                    sa?.setAlpha(0);
                    WarnHere();
                    break;

                case FoePoisonBulletStatus.Appear:
                    Arm();
                    sa?.setAlpha(1);
                    _delay = playAnime("appear", false);
                    break;

                case FoePoisonBulletStatus.Stay:
                    warningObject.hideWarning();
                    playAnime("hold", true);
                    // At this point _delay still holds the length of "appear", so opening, lying
                    // and fading together last bulletConfig.time. With a time of 5, an opening of
                    // 1 and a fade of 0.5, the pool lies for 3.5 seconds.
                    _delay = bulletConfig.time - _delay - PoisonBullet.FadeTime;
                    break;

                case FoePoisonBulletStatus.Disappear:
                    _delay = PoisonBullet.FadeTime;
                    break;

                case FoePoisonBulletStatus.Over:
                    sa?.setAlpha(0);
                    deleteDirty();
                    break;
            }
        }
    }

    public override string zLayer => SortingLayer.GroundEffect;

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
            sa.scale = radius / PoisonBullet.DrawnRadius;
        _damageObject.damageFrequency = bulletConfig.interval;
        status = FoePoisonBulletStatus.Warning;
    }

    protected override void pushExtraParts(bool dispose)
    {
        // Writes the field and not the property, so no phase is entered. Back at None, a later
        // change to Warning also gets past the setter's equality check.
        _status = FoePoisonBulletStatus.None;
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        var passed = Passed(dt);
        if (status == FoePoisonBulletStatus.Disappear)
            FadeOut();
        // The increment goes through the setter and so enters the next phase. The bounds keep it
        // from starting an idle bullet or counting beyond Over.
        if (passed && status is > FoePoisonBulletStatus.None and < FoePoisonBulletStatus.Over)
            status++;
    }
}

public static class FoePoisonBulletStatus
{
    public const int None = 0;
    public const int Warning = 1;
    public const int Appear = 2;
    public const int Stay = 3;
    public const int Disappear = 4;
    public const int Over = 5;
}
