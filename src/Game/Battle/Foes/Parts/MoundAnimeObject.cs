namespace Game.Battle;

/// <summary>One heap of earth in a digger's trail. It fades when the digger is no longer under it.</summary>
public sealed class MoundAnimeObject : UnitObject
{
    private const float DisappearTime = 0.5f;

    private SkeletonAnimation? sa;
    private readonly PhaseClock timer = new();

    public MoundAnimeStatus status { get; private set; }

    public bool canDisappear { get; set; }

    public bool isOver => status == MoundAnimeStatus.Over;

    public override void start() => sa = unit.parentNode.PutFigure("eft_enemy_1", unit.footCenter, SortingLayer.Unit, sorted: true);

    /// <summary>Shows the mound where the digger is now.</summary>
    public void startFollow()
    {
        canDisappear = false;
        status = MoundAnimeStatus.Stay;
        timer.Start(SkeletonAnimation.SetAnimation(sa, "hold", false) - DisappearTime);
        if (sa == null)
            return;

        sa.xy = unit.footCenter;
        sa.setAlpha(1);
        sa.visible = true;
    }

    public override void update(float dt)
    {
        if (status == MoundAnimeStatus.Stay && timer.Passed(dt))
        {
            status = MoundAnimeStatus.StayOver;
            timer.Start(DisappearTime);
        }
        else if (status == MoundAnimeStatus.StayOver && canDisappear)
        {
            if (timer.Passed(dt))
                status = MoundAnimeStatus.Over;
            sa?.setAlpha(1 - timer.Progress);
            sa?.visible = !isOver;
        }
    }

    public override void stop()
    {
        sa?.setAlpha(1); // the figure serves others next
        INodeChild.removeFromParent(ref sa);
    }
}

public enum MoundAnimeStatus
{
    None = 0,
    Stay = 1,

    /// <summary>The mound fades, once <see cref="MoundAnimeObject.canDisappear"/> is set.</summary>
    StayOver = 2,

    Over = 3,
}
