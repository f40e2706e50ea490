namespace Game.State;

/// <summary>The objects for the main chapter and for each trial.</summary>
partial class EducationData
{
    /// <summary>By <see cref="ChapterMode"/>.</summary>
    public Dictionary<int, SimpleChapterObject> chapterObjs { get; private set; } = [];

    /// <summary>The main chapter.</summary>
    public SimpleChapterObject? chapterObj { get; private set; }

    public SimpleChapterObject trial1Obj { get; set; } = null!;
    public SimpleChapterObject trial2Obj { get; set; } = null!;
    public SimpleChapterObject trial3Obj { get; set; } = null!;
    public SimpleChapterObject trial4Obj { get; set; } = null!;
    public SimpleChapterObject trial5Obj { get; set; } = null!;
    public SimpleChapterObject trial6Obj { get; set; } = null!;
    public SimpleChapterObject trial7Obj { get; set; } = null!;
    public SimpleChapterObject trial8Obj { get; set; } = null!;
    public SimpleChapterObject trial9Obj { get; set; } = null!;
    public SimpleChapterObject trial10Obj { get; set; } = null!;
    public SimpleChapterObject trial11Obj { get; set; } = null!;
    public SimpleChapterObject trial12Obj { get; set; } = null!;
    public SimpleChapterObject trial13Obj { get; set; } = null!;
    public SimpleChapterObject trial14Obj { get; set; } = null!;
    public SimpleChapterObject trial15Obj { get; set; } = null!;
    public SimpleChapterObject trial16Obj { get; set; } = null!;
    public SimpleChapterObject trial17Obj { get; set; } = null!;
    public SimpleChapterObject trial18Obj { get; set; } = null!;
    public SimpleChapterObject trial19Obj { get; set; } = null!;
    public SimpleChapterObject trial20Obj { get; set; } = null!;
    public SimpleChapterObject trial21Obj { get; set; } = null!;
    public SimpleChapterObject trial22Obj { get; set; } = null!;
    public SimpleChapterObject trial23Obj { get; set; } = null!;
    public SimpleChapterObject trial24Obj { get; set; } = null!;
    public SimpleChapterObject trial25Obj { get; set; } = null!;
    public SimpleChapterObject trial26Obj { get; set; } = null!;
    public SimpleChapterObject trial27Obj { get; set; } = null!;
    public SimpleChapterObject trial28Obj { get; set; } = null!;
    public SimpleChapterObject trial100Obj { get; set; } = null!;
    public SimpleChapterObject trial101Obj { get; set; } = null!;
    public SimpleChapterObject trial200Obj { get; set; } = null!;
    public SimpleChapterObject trial201Obj { get; set; } = null!;

    private void MakeChapterObjects()
    {
        var unlocks = unlockSystemDataRoot;
        chapterObjs = [];
        chapterObj = Make(ChapterMode.Normal, ChapterDataHandler.Instance.dataRoot, "chapter", ChapterType.Normal, null);
        trial1Obj = Trial(1, Trial1DataHandler.Instance.dataRoot, ChapterType.Trial1, unlocks.trial1UnlockData);
        trial2Obj = Trial(2, Trial2DataHandler.Instance.dataRoot, ChapterType.Trial2, unlocks.trial2UnlockData);
        trial3Obj = Trial(3, Trial3DataHandler.Instance.dataRoot, ChapterType.Trial3, unlocks.trial3UnlockData);
        trial4Obj = Trial(4, Trial4DataHandler.Instance.dataRoot, ChapterType.Trial4, unlocks.trial4UnlockData);
        trial5Obj = Trial(5, Trial5DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial6Obj = Trial(6, Trial6DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial7Obj = Trial(7, Trial7DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial8Obj = Trial(8, Trial8DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial9Obj = Trial(9, Trial9DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial10Obj = Trial(10, Trial10DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial11Obj = Trial(11, Trial11DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial12Obj = Trial(12, Trial12DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial13Obj = Trial(13, Trial13DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial14Obj = Trial(14, Trial14DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial15Obj = Trial(15, Trial15DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial16Obj = Trial(16, Trial16DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial17Obj = Trial(17, Trial17DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial18Obj = Trial(18, Trial18DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial18UnlockData);
        trial19Obj = Trial(19, Trial19DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial19UnlockData);
        trial20Obj = Trial(20, Trial20DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial20UnlockData);
        trial21Obj = Trial(21, Trial21DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial21UnlockData);
        trial22Obj = Trial(22, Trial22DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.clanUnlockData);
        trial23Obj = Trial(23, Trial23DataHandler.Instance.dataRoot, ChapterType.InternalForce, unlocks.trial23UnlockData);
        trial24Obj = Trial(24, Trial24DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial25Obj = Trial(25, Trial25DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial26Obj = Trial(26, Trial26DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial27Obj = Trial(27, Trial27DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial28Obj = Trial(28, Trial28DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial100Obj = Trial(100, Trial100DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);
        trial101Obj = Trial(101, Trial101DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);
        trial200Obj = Trial(200, Trial200DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);
        trial201Obj = Trial(201, Trial201DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);

        SimpleChapterObject Trial(int number, TrialDataRoot root, int type, UnlockSystemData unlock) =>
            Make(number, root, $"trial{number}", type, unlock);

        SimpleChapterObject Make(int chapterMode, ISimpleChapterDataRoot root, string module, int type, UnlockSystemData? unlock) =>
            chapterObjs[chapterMode] = new SimpleChapterObject(this, root, module, type) { unlockData = unlock };
    }
}
