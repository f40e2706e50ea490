/*
 * Permits switching accounts while count is below the configured limit, or once the refresh time
 * has come by a certain clock.
 */
namespace Game.Net;

partial class AccountSwitchData
{
    public bool canRefresh => NTPManager.Instance.isEffective && NTPManager.Instance.time >= refreshTimeObject.targetTime;

    public bool canSwitch => count < (config?.limit ?? 0) || canRefresh;

    /// <summary>
    /// With a limit of 3, true only at count 2.
    /// </summary>
    public bool lastSwitchChance => (config?.limit ?? 0) == count + 1;

    public void addSwitchCount() => SetCount(count + 1);

    public void updateByNtpTime(int ntpTime) => refreshTimeObject.updateByNtpTime(ntpTime);
}
