/*
 * Connects the main screen with the live events. OpenEvent turns an event into its window through
 * the register, while startHD subscribes the screen to the player's data, so that finished tasks,
 * purchases and traded rewards are announced here.
 */
namespace EducationUI;

/// <summary>The ways from the main screen into the live events.</summary>
public partial class EducationNode
{
    /// <summary>Opens the event's window, unless it is closed or the server has barred its rewards.</summary>
    public void OpenEvent(IHDData data, string? tab = null)
    {
        // An event without an entry in the register opens nothing, and no message is shown here.
        if (!checkRewardChannelFobbiden(data.channel) && data.isOpen && mainData.LiveEvents.Of(data) is { } entry)
            PopupManager.Instance.ShowWindow(entry.MakeWindow(tab));
    }

    private void startHD()
    {
        // The end of a main battle only passes the question on: mainData asks for the list if
        // events are unlocked, not spared, and a listed one is open.
        Scope.Listen(this, it => it.startMainBattleEndEvent += mainData.onStartBattleGameOverByHD);
        Scope.Listen(mainData, it =>
        {
            it.KeepsakeTraded += () => Toast.Show("这件你已经有了，折成宝石");
            it.PointsTraded += () => Toast.Show("只在活动里能用的，都替您折成了金币。");
            it.hdTaskCompleteEvent += task => GuideAnimeManager.Instance.addHDGetAnime(task.Owner, task.desc);
            it.ticketTaskCompleteEvent += (data, task) => GuideAnimeManager.Instance.addHDGetAnime(data, task.desc);
            it.ticketPackEvent += (_, given) => onClaimReward(given);
            it.paidSignInHDSuccEvent += (given, _, _) => ShowPurchaseReward(given);
            it.paidWeekHDBPSuccEvent += ShowPurchaseReward;
            it.paidLoginBonusEvent += ShowPurchaseReward;
            it.paidTrialBonusEvent += ShowPurchaseReward;
            it.paidEquipmentBonusSuccEvent += ShowPurchaseReward;
            it.hdGemRewardCompleteEvent += reward => GuideAnimeManager.Instance.addHDGetAnime(reward.parent.parent, reward.taskDesc);
            it.hdVipRewardCompleteEvent += reward => GuideAnimeManager.Instance.addHDGetAnime(reward.parent.parent, reward.taskDesc);
        });
    }
}
