namespace Game.Meta;

/// <summary>The player's level of honour, and how much honour he has got today.</summary>
public sealed partial class HonorDataRoot : SimpleDataRoot<HonorConfig, HonorData, HonorConfigRoot>, IUpdateTimeObject
{
    [Saved("targetTime")] private UpdateTimeObject timeObject { get; } = new() { name = "honor" };

    public HonorDataRoot() => timeObject.startEvent += startEvent;

    public HonorConfig curConfig { get; private set; } = new();

    /// <summary>The next level; null at the highest one.</summary>
    public HonorConfig? nextConfig { get; private set; }

    [Saved] public double curStageHonor { get; private set; }

    [Saved] public double curBreakthroughHonor { get; private set; }

    [Saved] public double curOfflineHonor { get; private set; }

    public double honorPerStage => curConfig.honorPerStage;

    public void updateStage(int stage)
    {
        curConfig = (dataList.FindLast(level => level.config.start <= stage) ?? dataList.FirstOrDefault())?.config ?? curConfig;
        nextConfig = dataList.Find(level => level.id == curConfig.id + 1)?.config;
    }

    /// <returns>The honour within the daily limit.</returns>
    public double addStageHonor(double count, double maxHonor)
    {
        var granted = WithinCap(count, maxHonor - curStageHonor);
        curStageHonor += granted;
        return granted;
    }

    public double WithinBreakthroughLimit(double count) => WithinCap(count, curConfig.maxByBreakthrough - curBreakthroughHonor);

    public void addBreakthroughHonor(double count) => curBreakthroughHonor += count;

    public bool updateByNtpTime(int ntpTime) => timeObject.updateByNtpTime(ntpTime);

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        timeObject.start();
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, HonorDataHandler.Instance);
    }

    /// <summary>The result is never negative: the limit can fall below the day's honour when a bonus ends.</summary>
    private static double WithinCap(double count, double room) => Math.Max(0, Math.Min(count, room));

    private void startEvent() => curStageHonor = curBreakthroughHonor = curOfflineHonor = 0;
}
