/*
 * Switch questions and server time go to switchData, while play time is added up in usedTime.
 */
namespace Game.Net;

partial class AccountData
{
    /// <summary>
    /// Nothing starts when Begin returns null.
    /// </summary>
    public void thirdPartyLogin(string thirdParty) => Begin(thirdParty, ThirdPartyAction.Login)?.guestLogin();

    public bool canSwitch => switchData.canSwitch;

    public bool lastSwitchChance => switchData.lastSwitchChance;

    public void updateUsedTime(double time) => usedTime += time;

    public void updateByNtpTime(int ntpTime) => switchData.updateByNtpTime(ntpTime);
}
