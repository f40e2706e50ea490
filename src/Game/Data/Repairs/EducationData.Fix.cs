namespace Game.State;

/// <summary>Updates a save to the rules of this version, each repair once, and sends compensations by mail.</summary>
partial class EducationData
{
    private const int BucketsInAMail = 100, CompensationDays = 30;

    public FixDataRoot fixDataRoot => FixDataHandler.Instance.dataRoot;

    public void saveFix() => addCacheData("fix");

    /// <summary>Runs all repairs that the save hasn't had. One without a routine for its version stays pending.</summary>
    public void fixData()
    {
        Dictionary<string, Action<FixData>> fixActDict = new()
        {
            [FixVersion.V_1_10_0] = fixData_1_10_0,
            [FixVersion.V_1_10_1] = fixData_1_10_1,
            [FixVersion.V_1_25_2] = fixData_1_25_2,
            [FixVersion.V_1_32_2] = fixData_1_32_2,
            [FixVersion.V_1_33_0] = fixData_1_33_0,
        };
        foreach (var record in fixDataRoot.dataList.Where(static record => !record.fix))
            fixActDict.GetValueOrDefault(record.config.version ?? "")?.Invoke(record);
    }

    /// <summary>The player chooses once for each bucket, so a mail holds at most a hundred. The first mail holds everything else.</summary>
    public MailInstanceGroup addMailByRewardByFix(SimpleRewardListConfig rewards)
    {
        var isBucket = rewards.ToLookup(static one => one.rewardType == SimpleRewardType.Bucket);
        List<SimpleRewardListConfig> parts = [.. isBucket[true]
            .SelectMany(static one => Enumerable.Repeat(one.rewardId, (int)one.count))
            .Chunk(BucketsInAMail)
            .Select(static SimpleRewardListConfig (ids) => [.. ids.CountBy(static id => id)
                .Select(static id => new SimpleRewardConfig(SimpleRewardType.Bucket, id.Key, id.Value))])];
        if (parts.Count > 1)
            parts[0].add(isBucket[false]);
        else
            parts = [rewards];
        return new MailInstanceGroup(parts.ConvertAll(part => addMailByReward(part, effectDay: CompensationDays)));
    }

    private void startFix()
    {
        if (fixDataRoot != null) // else the module is not listed
            fixData();
    }

    private void fixData_1_10_0(FixData record)
    {
        var owed = new Compensations(this);
        Send(owed.ForPacks(record.config.param.objectValueByDict<StoreConfigRoot>("store")));
        Send(owed.ForSmithing());
        saveEquipment();
        Send(owed.ForChests());
        MarkFixed(record);

        void Send(Compensation letter)
        {
            if (letter.Goods.count == 0)
                return;

            var mails = addMailByRewardByFix(letter.Goods);
            (mails.name, mails.desc) = (letter.Title, letter.Text);
        }
    }

    /// <summary>This way of signing in was removed. Players who still use it are reminded at every start.</summary>
    private void fixData_1_10_1(FixData record)
    {
        if (accountData?.binds.Exists(static bind => bind is { hasBind: true, type: "apple" }) != true)
        {
            MarkFixed(record);
            return;
        }

        PopupManager.Instance.AddPopupOption(PopupNodeOption.ReBindWindow);
        PopupManager.Instance.TriggerPopupOption();
    }

    private void fixData_1_25_2(FixData record)
    {
        var bought = wyhdData?.packData.cellList.Where(static pack => pack.config.purchaseType == EventPackType.IAP) ?? [];
        MailCompensation(Compensations.ForEventPacks(vipPoints: bought.Sum(static pack => pack.takenCount * pack.config.vipPoint)));
        MarkFixed(record);
    }

    private void fixData_1_32_2(FixData record)
    {
        if (clanData is { hasClan: true })
            MailCompensation(new Compensations(this).ForClanTasks());
        MarkFixed(record);
    }

    private void fixData_1_33_0(FixData record)
    {
        fixTreasureHubOldPlayerData();
        MarkFixed(record);
    }

    private void MailCompensation(Compensation letter)
    {
        if (letter.Goods.count == 0)
            return;

        var mail = addMailByReward(letter.Goods);
        (mail.name, mail.desc) = (letter.Title, letter.Text);
    }

    private void MarkFixed(FixData record)
    {
        record.fix = true;
        saveFix();
    }
}
