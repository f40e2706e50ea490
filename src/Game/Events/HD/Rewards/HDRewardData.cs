namespace Game.Events;

/// <summary>Something to buy for an event's points.</summary>
public sealed class HDRewardConfig() : PointRewardConfig("free");

/// <summary>How often he has bought it in this run.</summary>
public sealed class HDRewardData : PointRewardData<HDRewardConfig>
{
    public HDContentData parent { get; internal set; } = null!;

    public override IPointEvent Owner => parent.parent;

    public string redPointKey => $"{parent.redPointKey}Reward{id}";

    public override SimpleRewardListConfig Buy(EducationData hub, int units) => hub.claimHDRewardByFree(this, parent.parent, units);
}
