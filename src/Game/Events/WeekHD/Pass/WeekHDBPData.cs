namespace Game.Events;

/// <summary>The event's pass: a row of rewards for each day.</summary>
public sealed class WeekHDBPConfig : TrackTableConfig;

/// <summary>The player's days in this run, and the rewards that he has claimed for them.</summary>
public sealed class WeekHDBPData : DayTable<WeekHDBPConfig>
{
    public WeekHDData parent { get; internal set; } = null!;

    public override string module => EduModule.WeekHD;

    public override RewardChannel rewardChannel => new(RewardChannel.WeekHD);

    public override bool TakesClaims => parent.isOpen;

    protected override OpenData? Window => parent.openData;

    public override string ProductTypeOf(RewardTrack track) =>
        track == RewardTrack.Paid2 ? ShopProductType.WeekHD1P2 : ShopProductType.WeekHD1P1;

    public void unlock() => isUnlock = true;

    public bool updateByNtpTime(int ntpTime) => isUnlock && timeObject.updateByNtpTime(ntpTime);
}
