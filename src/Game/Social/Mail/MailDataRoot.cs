using Messages;

namespace Game.Social;

/// <summary>The player's boxes and tabs. It removes expired mails.</summary>
public sealed partial class MailDataRoot : SimpleDataRoot<MailConfig, MailData, MailConfigRoot>, IUpdateTimeObject
{
    private const string Tabs = "tab";

    /// <summary>Whether he may claim mails with gems.</summary>
    public bool canClaimReward { get; set; }

    /// <summary>Server time of the last look at the clock, to the day.</summary>
    [Saved("seen")] private int lastLook { get; set; }

    public Dictionary<int, MailTabData> tabDatas { get; private set; } = null!;

    /// <summary>Sorted by id.</summary>
    public List<MailTabData> tabDataList { get; private set; } = [];

    /// <summary>All mails, deleted ones too, box by box in the order of their arrival.</summary>
    public IEnumerable<MailInstance> Mails => dataList.SelectMany(static box => box.instanceDatas);

    public override void initialize()
    {
        base.initialize();
        tabDatas = [];
    }

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = LookAtTheClock(ntpTime);
        foreach (var mail in Mails.ToArray()) // a listener may add or remove one
            changed |= mail.updateByNtpTime(ntpTime);
        return changed;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["ccr"] = canClaimReward; // also when false: a save without it counts as an old one
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        canClaimReward = false;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        canClaimReward = parameters.boolValue("ccr", UnlockSystemDataHandler.Instance.dataRoot?.mailData is { isUnlock: true });
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        loadUserDataByDict(saved, Tabs, tabDatas, config.tabConfigs);

    protected override void updateValue()
    {
        base.updateValue();
        tabDataList = tabDatas.ById();
        Global.Instance.addUpdateTime(this, MailDataHandler.Instance);
    }

    /// <summary>
    /// A letter with rewards waits for him: days that he was away don't count, nor those by which the machine's clock was wrong. One with gems also
    /// waits until he may claim it.
    /// </summary>
    /// <returns>Whether there is a change to save.</returns>
    private bool LookAtTheClock(int now)
    {
        var passed = now - lastLook;
        if (Math.Abs(passed) < IC.OneDay)
            return false;

        var (days, hasJumped) = ((int)Math.Round(passed / (double)IC.OneDay), Math.Abs(passed) > NTPManager.LongestSetBack);
        foreach (var letter in Mails.Where(letter => lastLook > 0 && letter.canClaim() && letter.rewardList.count > 0))
        {
            var isNew = Math.Abs(now - letter.time) <= IC.OneHour; // it has come since the clock jumped
            if (!isNew && (hasJumped || (letter.containsGemReward && !canClaimReward)))
                letter.DaysWaited += days;
        }

        lastLook += days * IC.OneDay; // the rest counts next time
        return true;
    }
}

/// <summary>A box of mails.</summary>
public sealed class MailData : SimpleDataByInstanceByDict<MailConfig, MailInstance>
{
    /// <summary>The mail keeps its id from the server.</summary>
    public MailInstance addInstanceDataByModel(MailGetModel model)
    {
        var mail = new MailInstance();
        mail.reloadDataByIdAndConfig(model.Id, config);
        mail.reloadByModel(model);
        Add(model.Id, mail);
        return mail;
    }
}
