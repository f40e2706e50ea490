using Messages;

namespace Game.State;

/// <summary>Receives the server's mails, turns some rewards into mails, and opens, claims and deletes them.</summary>
partial class EducationData
{
    private const int StageForGemMailWithoutAccount = 700;

    public event Action<MailInstance>? addMailEvent;

    public event Action<MailInstance>? unlockMailAction;

    /// <summary>Raised before a mail's rewards are given.</summary>
    public event Action<MailInstance>? claimMailAction;

    /// <summary>Raised at the start of the battle if a reward waits in the mailbox.</summary>
    public event Action? needPopMailWindowEvent;

    public MailDataRoot mailDataRoot => MailDataHandler.Instance.dataRoot;

    public MailData mailData => mailDataRoot.getData(MailConfig.FromServer)!;

    public MailData rewardMailData => mailDataRoot.getData(MailConfig.Local)!;

    public void saveMail() => addCacheData("mail");

    public void mailGetSuccByRequest(IEnumerable<MailGetModel> models)
    {
        foreach (var model in models)
        {
            var known = mailData.getInstance(model.Id);
            if (known is { status: MailStatus.Delete })
                continue;

            known?.updateByModel(model);
            if (known == null && mailData.addInstanceDataByModel(model) is var added)
                addMailEvent?.Invoke(added);
            saveMail();
        }
    }

    /// <summary>
    /// A reward that takes effect at once becomes a voucher, so that the player chooses the moment. Vouchers stand after other mails.
    /// </summary>
    public void addMailByReward(SimpleRewardConfig reward, int order = 1)
    {
        switch (reward.rewardType)
        {
            case SimpleRewardType.GetResource:
                Post(EnergyKeyOf(reward.rewardId), reward.count);
                break;
            case SimpleRewardType.GetProp or SimpleRewardType.GetBucket:
                var thing = reward.rewardType == SimpleRewardType.GetProp ? SimpleRewardType.Prop : SimpleRewardType.Bucket;
                for (var left = reward.count; left > 0; left--)
                    Post(RewardKey.Write(thing, reward.rewardId), 1);
                break;
        }

        void Post(string key, double count)
        {
            var mail = rewardMailData.addInstanceData();
            mail.reloadByReward(reward, key, count);
            mail.order = order;
            addMailEvent?.Invoke(mail);
            saveMail();
        }
    }

    /// <summary>One mail with the whole list. The caller sets its name and text.</summary>
    public MailInstance addMailByReward(SimpleRewardListConfig rewards, int order = 0, int? effectDay = null)
    {
        var mail = rewardMailData.addInstanceData();
        mail.reloadByReward(rewards);
        mail.order = order;
        if (effectDay is { } days)
            mail.setEffectDay(days);
        addMailEvent?.Invoke(mail);
        saveMail();
        return mail;
    }

    /// <summary>Unlocks all tabs, for a mail that every player must be able to read.</summary>
    public void OpenEveryMailTab()
    {
        foreach (var tab in mailDataRoot.tabDataList)
        {
            if (tab.unlockSystemData is { isUnlock: false } locked)
                unlockSystem(locked);
        }
    }

    public void unlockMail(MailInstance mail)
    {
        if (SaveIf(mail.unlock(), saveMail))
            unlockMailAction?.Invoke(mail);
    }

    /// <returns>The rewards; null if they were already claimed.</returns>
    public SimpleRewardListConfig? claimMail(MailInstance mail) =>
        mail.canClaim() ? claimMailReward(mail, instantiateReward(mail.rewardList)) : null;

    /// <param name="reward">The mail's rewards with the player's choices and random results.</param>
    public SimpleRewardListConfig? claimMailReward(MailInstance mail, SimpleRewardListConfig reward)
    {
        if (!mail.claim())
            return null;

        claimMailAction?.Invoke(mail);
        TellIfTraded(mail.rewardList);
        claimReward(reward, RewardChannel.Mail);
        if (mail is { status: MailStatus.Delete, notClearByDelete: false })
            rewardMailData.removeInstanceData(mail); // does nothing for the server's mails
        saveMail();
        return reward;
    }

    public void deleteMail(MailInstance mail)
    {
        mail.delete();
        saveMail();
    }

    /// <summary>Whether the mail contains gems, for which he still needs a bound account or a higher stage.</summary>
    public bool NeedsAccount(MailInstance mail) => mail.canClaim() && mail.containsGemReward && !canClaimMailReward();

    /// <summary>
    /// Whether it calls for the player: until he has opened and emptied it. Gems for which he needs an account call only until he has read so.
    /// </summary>
    public bool IsCalling(MailInstance mail) => mail.status == MailStatus.Lock || (mail.IsWaiting && !NeedsAccount(mail));

    /// <summary>Whether he may claim mails with gems. Once true, it stays so.</summary>
    public bool canClaimMailReward()
    {
        if (!mailDataRoot.canClaimReward && (hasBindAccount || chapterData?.maxStage >= StageForGemMailWithoutAccount))
        {
            mailDataRoot.canClaimReward = true;
            saveMail();
        }

        return mailDataRoot.canClaimReward;
    }

    private static string EnergyKeyOf(int getResource) => Resource.GetByMailKeys.GetValueOrDefault(getResource) switch
    {
        "getTrialEnergy" => "trialEnergy",
        "getResetEnergy" => "resetEnergy",
        "getPvpTrialEnergy" => "pvpTrialEnergy",
        "getChipTrialEnergy" => "chipTrialEnergy",
        _ => "",
    };

    private void startMail()
    {
        OnAnswer(HttpUtils.Instance?.mailGetRequest, request => mailGetSuccByRequest(request.answer.Data));
        AskAtStart(AllGet.GetMail, all => mailGetSuccByRequest(all.MailDatas));
        Scope.Listen(mainNode, it => it.startMainBattleEndEvent += checkPopMailWindow);
    }

    private void checkPopMailWindow()
    {
        var mails = rewardMailData.instanceDatas;
        foreach (var claimed in mails.FindAll(static mail => mail.status == MailStatus.Claim))
            deleteMail(claimed);
        if (mails.Exists(mail => mail.IsWaiting && IsCalling(mail)) && unlockSystemDataRoot.mailData.isUnlock)
            needPopMailWindowEvent?.Invoke();
    }
}
