namespace Game.Meta;

/// <summary>The features that can be unlocked. Each one named here has a row in the configuration.</summary>
public sealed partial class UnlockSystemDataRoot : SimpleDataRoot<UnlockSystemConfig, UnlockSystemData, UnlockSystemConfigRoot>
{
    public UnlockSystemData equipmentUnlockData => getData(1)!;
    public UnlockSystemData talentUnlockData => getData(2)!;
    public UnlockSystemData trainingUnlockData => getData(3)!;
    public UnlockSystemData trialUnlockData => getData(4)!;
    public UnlockSystemData trial1UnlockData => getData(10)!;
    public UnlockSystemData trial2UnlockData => getData(11)!;
    public UnlockSystemData trial3UnlockData => getData(12)!;
    public UnlockSystemData breakthroughUnlockData => getData(13)!;
    public UnlockSystemData resetUnlockData => getData(14)!;
    public UnlockSystemData offlineUnlockData => getData(15)!;
    public UnlockSystemData autoAttackUnlockData => getData(16)!;
    public UnlockSystemData trial4UnlockData => getData(17)!;
    public UnlockSystemData breakthroughUpgradeUnlockData => getData(18)!;
    public UnlockSystemData mindUnlockData => getData(19)!;
    public UnlockSystemData stageInfoNodeUnlockData => getData(20)!;
    public UnlockSystemData bookResetUnlockData => getData(21)!;
    public UnlockSystemData sectBookUnlockData => getData(22)!;
    public UnlockSystemData storeUnlockData => getData(23)!;
    public UnlockSystemData vanityUnlockData => getData(24)!;
    public UnlockSystemData dailyTaskData => getData(25)!;
    public UnlockSystemData weekTaskData => getData(26)!;
    public UnlockSystemData battlePassData => getData(27)!;
    public UnlockSystemData battleAdsUnlockData => getData(29)!;
    public UnlockSystemData daShuData => getData(30)!;
    public UnlockSystemData vipUnlockData => getData(31)!;
    public UnlockSystemData trial10UnlockData => getData(32)!;
    public UnlockSystemData clanUnlockData => getData(33)!;
    public UnlockSystemData hdUnlockData => getData(34)!;
    public UnlockSystemData mysteryTrialUnlockData => getData(35)!;
    public UnlockSystemData bountyUnlockData => getData(36)!;
    public UnlockSystemData joahData => getData(39)!;
    public UnlockSystemData signInData => getData(40)!;
    public UnlockSystemData speedupData => getData(41)!;
    public UnlockSystemData mailData => getData(42)!;
    public UnlockSystemData suitSettingUnlockData => getData(45)!;
    public UnlockSystemData signIn2UnlockData => getData(46)!;
    public UnlockSystemData mergeUnlockData => getData(47)!;
    public UnlockSystemData reviveUnlockData => getData(48)!;
    public UnlockSystemData trial23UnlockData => getData(50)!;
    public UnlockSystemData cycleTrialUnlockData => getData(51)!;
    public UnlockSystemData offlineDoubleRewardData => getData(53)!;
    public UnlockSystemData trialExtraRewardData => getData(54)!;
    public UnlockSystemData trial18UnlockData => getData(56)!;
    public UnlockSystemData trial19UnlockData => getData(57)!;
    public UnlockSystemData trial20UnlockData => getData(58)!;
    public UnlockSystemData trial21UnlockData => getData(59)!;
    public UnlockSystemData tourUnlockData => getData(62)!;
    public UnlockSystemData stickerUnlockData => getData(63)!;
    public UnlockSystemData equipSwapUnlockData => getData(10003)!;

    /// <summary>The features by their keys in the configuration.</summary>
    public Dictionary<string, UnlockSystemData> keyDict { get; private set; } = [];

    public UnlockSystemData? getDataByKey(string key) => keyDict.GetValueOrDefault(key);

    protected override void updateValue()
    {
        base.updateValue();
        keyDict = [];
        foreach (var data in dataList)
            keyDict[data.config.system] = data;
    }
}
