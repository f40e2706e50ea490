namespace EducationUI;

/// <summary>Runs the benefits of active patron cards, and shows their daily rewards in one window.</summary>
public partial class EducationNode
{
    /// <summary>Seconds for which the payment of further cards is awaited.</summary>
    private const float PatronWait = 2;

    private readonly Dictionary<PatronData, List<PatronSkillObj>> patronSkillDict = [];
    private bool inWaitExtraPatronReward;

    /// <summary>Closes all windows and opens the shop page of the cards.</summary>
    public void ShowPatronOffers()
    {
        PopupManager.Instance.HideAllWindow(null);
        GoToStore(StoreUI.StoreMainNode.PackPageIndex, shelf: 0);
    }

    private void startPatron()
    {
        foreach (var card in mainData.PatronCards)
        {
            Scope.Listen(card, it =>
            {
                it.activateEvent += addPatron;
                it.inactivateEvent += ended => removePatron(ended, dispose: false);
            });
            if (card.active)
                addPatron(card);
        }

        Scope.Listen(mainData, it => it.needClaimPatronEvent += onNeedClaimPatron);
        Scope.Defer(() => patronSkillDict.Keys.ToList().ForEach(card => removePatron(card, dispose: true)));
    }

    private void addPatron(PatronData card)
    {
        if (patronSkillDict.ContainsKey(card))
            return;

        var benefits = card.config.skillList.Select(skill => PatronSkillObj.Start(this, card, skill));
        patronSkillDict[card] = [.. benefits.OfType<PatronSkillObj>()];
    }

    private void removePatron(PatronData card, bool dispose)
    {
        if (patronSkillDict.Remove(card, out var benefits))
            benefits.ForEach(benefit => benefit.stop(dispose));
    }

    private void onNeedClaimPatron(PatronData card)
    {
        if (inWaitExtraPatronReward)
            return;

        inWaitExtraPatronReward = true;
        Scope.After(PatronWait, claimAllPatron);
    }

    private void claimAllPatron()
    {
        inWaitExtraPatronReward = false;
        var due = mainData.PatronCards.FindAll(static card => !card.claimedToday);
        due.ForEach(mainData.claimPatronData);
        var reward = mainData.instantiateReward([.. due.SelectMany(static card => card.getDailyReward())]);
        if (reward.count == 0)
            return;

        mainData.claimReward(reward, RewardChannel.Patron);
        var popups = PopupManager.Instance;
        if (popups.patronWindow is { } ofDaysBefore) // it still waits for the player, who may be away for days
        {
            reward.add(ofDaysBefore.reward);
            reward.merge();
            due = [.. due.Union(ofDaysBefore.patronDataList)];
            ofDaysBefore.Dispose();
        }

        popups.patronWindow = new RewardWindow(reward)
        {
            title = LocalizedUtils.StringForKey("月卡奖励"),
            title2 = LocalizedUtils.StringForKey("今日登陆已完成，获得月卡奖励:"),
            patronDataList = due.FindAll(static card => card.active),
        };
        popups.AddPopupOption(PopupNodeOption.PatronWindow);
        popups.TriggerPopupOption();
    }
}
