/*
 * Makes the bomb stick to the foe that touched it and then blow up. OnTouched keeps the foe and
 * enters FollowPrepare, whose animation raises the event that starts the leap; enableUpdate then
 * moves the bomb to the foe's head through Cling. FollowOver, reached through Follow or by the
 * foe's death, sets off the explosion.
 */
namespace Game.Battle;

/// <summary>A trap that leaps onto the head of the foe who steps on it, and then explodes at his feet.</summary>
public sealed class HeroBombBullet1 : HeroBombBullet
{
    private const float LeapTime = 1 / 6f;

    private Foe? _followEnemy;
    private Vector2 _offsetXY;

    /// <summary>Seconds since the leap; null before it.</summary>
    private float? leaping;

    /// <summary>The bomb's figure while it sits on the foe.</summary>
    public UnitSaObject? saObj { get; private set; }

    public override bool checkContact(Contact2D contact) => true;

    protected override void OnTouched(Foe foe)
    {
        _followEnemy = foe;
        foe.deathAction += OnFoeDied;
        Scope.Defer(LetGo);
        warningObject.hideWarning();
        status = HeroBombBulletStatus.FollowPrepare;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (_followEnemy is not { } foe)
            return;

        if (!foe.active)
            OnFoeDied(foe);
        else if (status == HeroBombBulletStatus.FollowOver)
            xy = foe.footCenter;
        else if (leaping != null)
            Cling(foe, (leaping += dt).Value);
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        // The offset is the gap between head and bomb at this moment, so the leap starts exactly
        // where the bomb stands.
        if (happened.Name == "atk.move.start" && status == HeroBombBulletStatus.FollowPrepare && _followEnemy != null)
            (_offsetXY, leaping) = (xy - _followEnemy.getHeadXY(parentNode), 0);
    }

    protected override void EnterPhase(HeroBombBulletStatus phase)
    {
        base.EnterPhase(phase);
        switch (phase)
        {
            case HeroBombBulletStatus.FollowPrepare:
                Play("boom4");
                break;

            case HeroBombBulletStatus.Follow:
                status = HeroBombBulletStatus.FollowOver;
                break;

            case HeroBombBulletStatus.FollowOver:
                sa?.visible = _followEnemy is null or { visible: true, isHidden: false };
                Explode("boom5");
                TakeOffFoe();
                break;
        }
    }

    private void Cling(Foe foe, float sinceLeap)
    {
        // The gap shrinks evenly while the head may move: after 1/12 s half of it is left, and
        // from 1/6 s on Math.Max holds it at 0.
        xy = foe.getHeadXY(parentNode) + _offsetXY * Math.Max(0, 1 - sinceLeap / LeapTime);
        if (sinceLeap < LeapTime || saObj != null)
            return;

        saObj = foe.addSaObj("eft_skill_38", "boom2");
        sa?.visible = false;
    }

    private void OnFoeDied(Unit foe)
    {
        // Letting go first leaves _followEnemy null, so entering FollowOver shows the bomb's own
        // figure again and it explodes where it is.
        LetGo();
        status = HeroBombBulletStatus.FollowOver;
    }

    private void LetGo()
    {
        // The figure must come off before _followEnemy is cleared, since TakeOffFoe reaches the
        // foe through that field.
        TakeOffFoe();
        _followEnemy?.deathAction -= OnFoeDied;
        _followEnemy = null;
    }

    private void TakeOffFoe()
    {
        if (saObj != null)
            _followEnemy?.removeSaObj(saObj);
        saObj = null;
    }
}
