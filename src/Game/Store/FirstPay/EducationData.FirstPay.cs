namespace Game.State;

/// <summary>The gift for the first purchase, and its offer after defeats.</summary>
partial class EducationData
{
    // Whether there was a defeat for which the offer was not checked yet.
    private bool mainFailed, trialFailed;

    private StoreFirstPayGuideData FirstPayGuide => storeDataRoot.firstPayGuide;

    public bool canPopFirstPay() =>
        !isChannelForbidden(RewardChannel.FirstPay)
        && storeDataRoot.firstPayStatus == FirstPayStatus.Locked
        && StoreStage >= FirstPayGuide.config.unlockStage
        && NTPManager.Instance.time - accountData?.registerTime <= FirstPayGuide.config.duration * IC.OneDay
        && !GuideDataHandler.Instance.IsGuiding;

    public void addMainFailFirstPay()
    {
        if (!canPopFirstPay())
            return;

        mainFailed = true;
        FirstPayGuide.mainFailCount++;
        saveStore();
    }

    public void addTrialFailFirstPay()
    {
        if (!canPopFirstPay())
            return;

        trialFailed = true;
        FirstPayGuide.trialFailCount++;
        saveStore();
    }

    /// <summary>True at most once for each defeat.</summary>
    public bool canMainPopFirstPay() =>
        TakeDefeat(ref mainFailed)
            && mainNode?.battleObject is { isNormalBattle: true } && canPopFirstPay() && FirstPayGuide.canMainPop();

    /// <inheritdoc cref="canMainPopFirstPay"/>
    public bool canTrialPopFirstPay() => TakeDefeat(ref trialFailed) && canPopFirstPay() && FirstPayGuide.canTrialPop();

    public void addMainPopFirstPay()
    {
        FirstPayGuide.mainCount++;
        saveStore();
    }

    public void addTrialPopFirstPay()
    {
        FirstPayGuide.trialCount++;
        saveStore();
    }

    /// <summary>Marks the gift as claimed. The caller gives it, in the same frame.</summary>
    /// <returns>Whether it could be claimed.</returns>
    public bool claimFirstPay() => SaveIf(storeDataRoot.claimFirstPay(), saveStore);

    private void unlockFirstPay() => SaveIf(storeDataRoot.unlockFirstPay(), saveStore);

    private static bool TakeDefeat(ref bool failed)
    {
        var had = failed;
        failed = false;
        return had;
    }
}
