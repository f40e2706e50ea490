namespace Game.Battle;

/// <summary>A sword that hangs point down on a bone of its skill's figure, turns towards its target and flies there.</summary>
public sealed class BiXieBullet1 : PreparedBullet
{
    private const float TurnSpeed = 10;
    private const float Aimed = 0.1f;

    private Vector2 _offset;
    private float pointing = 1.5f * MathF.PI;

    public override bool needPresolveContactToBegin => instanceData.targetUnit != null;

    protected override string LocusClass => instanceData.targetUnit != null ? nameof(FollowLocus) : nameof(LineLocus);

    public override void arriveTarget()
    {
        base.arriveTarget();
        removeSkillByTag(Tag.Locus);
        deleteDirty();
    }

    protected override void Prepare()
    {
        fixAngle(pointing);
        Play("skill2");
    }

    protected override void FinishPreparing() => _offset = Vector2.Zero;

    protected override void UpdatePreparing(float dt)
    {
        if (instanceData.sa.IsAlive())
            xy = instanceData.sa.getBonePosition(parentNode, instanceData.key) + _offset;
        if (status == PreparedBulletStatus.Prepare)
            base.UpdatePreparing(dt);
        else
            Turn(dt);
    }

    private void Turn(float dt)
    {
        var goal = LiveTarget?.bodyCenter - xy is { } way ? MathF.Atan2(way.Y, way.X) : Heading;
        var left = MathF.IEEERemainder(goal - pointing, MathF.Tau);
        if (MathF.Abs(left) < Aimed || instanceData.targetUnit is { active: false })
        {
            status = PreparedBulletStatus.Move;
            return;
        }

        // Never turns past the goal: in long frames the sword would swing around it for ever.
        pointing += Math.Clamp(left, -TurnSpeed * dt, TurnSpeed * dt);
        fixAngle(pointing);
        _offset += new Vector2(instanceData.sa?.scaleX > 0 ? -dt : dt, dt);
    }
}
