/*
 * Counts the refills used against the configured allowance, and starts again from zero when its
 * timer raises the start event.
 */
namespace Game.Meta;

/// <summary>How often the player has refilled an energy by a tea break today.</summary>
public sealed partial class EnergyAddData : UnitSimpleData<EnergyAddConfig>
{
    [Saved("refreshTime")] private UpdateTimeObject refreshObject { get; } = new() { name = "EnergyAddData.refreshObject" };

    /// <summary>
    /// Adding the negative count, such as 3 + -3 = 0, also raises changeCountEvent, so that
    /// listeners learn of the reset.
    /// </summary>
    public EnergyAddData() => refreshObject.startEvent += () => addAdsCount(-adsCount);

    public event Action? changeCountEvent;

    [Saved] public int adsCount { get; private set; }

    public int remainAdsCount => config.adsCount - adsCount;

    public bool hasRemainAdsCount => remainAdsCount > 0;

    public void addAdsCount(int cnt = 1)
    {
        adsCount += cnt;
        changeCountEvent?.Invoke();
    }

    public bool updateByNtpTime(int ntpTime) => refreshObject.updateByNtpTime(ntpTime);

    protected override void reloadDataByConfig() => refreshObject.start();
}
