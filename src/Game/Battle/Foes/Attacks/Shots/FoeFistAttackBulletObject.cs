namespace Game.Battle;

/// <summary>The blast of a fist that runs along the ground and hits all in a cone before the foe. Its attack updates it.</summary>
public sealed class FoeFistAttackBulletObject : UnitObject
{
    /// <summary>The range for which the effect is drawn.</summary>
    private const float DrawnRange = 10;

    private static readonly IgnoreObject Everybody = new() { ignoreCanBeAttack = true, ignoreCanBeFind = true };

    private SkeletonAnimation? _eftSa;
    private readonly PhaseClock timer = new();

    /// <summary>The attack that determines the damage.</summary>
    public required FoeBaseAttack skill { get; init; }

    public float range { get; init; }

    /// <summary>Half the cone's angle, in degrees.</summary>
    public float angle { get; init; }

    public Vector2 targetVec { get; init; }

    public bool deleteLater { get; private set; }

    public Foe enemy => (Foe)unit;

    public override void start()
    {
        deleteLater = false;
        TapticEngine.TriggerLight();
        GameSoundManager.playSFX("FistHitFire", 1);
        _eftSa = enemy.parentNode.PutFigure("eft_skill_80", targetVec, SortingLayer.Ground, 100);
        if (_eftSa == null)
            return;

        _eftSa.scale = range / DrawnRange;
        _eftSa.scaleX *= enemy.direction;
        _eftSa.state.EventReached += OnAnimationEvent;
        timer.Start(SkeletonAnimation.SetAnimation(_eftSa, "skill2", false));
    }

    public override void update(float dt) => deleteLater |= timer.Passed(dt);

    public override void stop()
    {
        _eftSa?.state.EventReached -= OnAnimationEvent;
        INodeChild.removeFromParent(ref _eftSa);
    }

    private void OnAnimationEvent(Skeleton figure, AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != "event.atk.trigger")
            return;

        foreach (var target in enemy.findFrontRadianTarget(range, FloatConvert.toRadian(angle), Everybody))
        {
            var hit = skill.getHurtParameters();
            hit.targetUnit = target;
            hit.triggerNegative = false;
            hit.hurt();
        }
    }
}
