/*
 * Builds one SimpleChapterObject for the main chapter and for each trial, tying together its data
 * root, save module, type and unlock condition. MakeChapterObjects, called by startChapter, does
 * the work: its local functions create an object, enter it in chapterObjs under its mode and
 * return it for the matching property. Lookups by mode, module or data root go through the
 * dictionary, while the properties give direct access to the same instances. stopChapter empties
 * the dictionary and clears chapterObj, but the trial properties keep their last objects until the
 * next build.
 */
namespace Game.State;

/// <summary>The objects for the main chapter and for each trial.</summary>
partial class EducationData
{
    /// <summary>By <see cref="ChapterMode"/>.</summary>
    public Dictionary<ChapterMode, SimpleChapterObject> chapterObjs { get; private set; } = [];

    /// <summary>The main chapter.</summary>
    public SimpleChapterObject? chapterObj { get; private set; }

    /// <summary>
    /// Null until MakeChapterObjects has run, despite the non-nullable type; the same holds for the
    /// trial properties below. Assigning one elsewhere doesn't change the entry in chapterObjs.
    /// </summary>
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

    /// <summary>
    /// Needs the unlock data and the handlers' data roots to be in place, since an object's
    /// dataRoot can't be changed after construction. A root that is replaced later is picked up
    /// only when this runs again.
    /// </summary>
    private void MakeChapterObjects()
    {
        var unlocks = unlockSystemDataRoot;
        // A fresh dictionary, so no entry of an earlier build remains. It must come before the
        // first call of Make, which writes to it.
        chapterObjs = [];
        // Without unlock data there is no event to subscribe to, so the main chapter isn't
        // announced as a new trial.
        chapterObj = Make(ChapterMode.Normal, ChapterDataHandler.Instance.dataRoot, "chapter", ChapterType.Normal, null);
        trial1Obj = Trial(ChapterMode.Trial1, Trial1DataHandler.Instance.dataRoot, ChapterType.Trial1, unlocks.trial1UnlockData);
        trial2Obj = Trial(ChapterMode.Trial2, Trial2DataHandler.Instance.dataRoot, ChapterType.Trial2, unlocks.trial2UnlockData);
        trial3Obj = Trial(ChapterMode.Trial3, Trial3DataHandler.Instance.dataRoot, ChapterType.Trial3, unlocks.trial3UnlockData);
        trial4Obj = Trial(ChapterMode.Trial4, Trial4DataHandler.Instance.dataRoot, ChapterType.Trial4, unlocks.trial4UnlockData);
        // Trials 5 to 9 share one unlock condition. Each object subscribes to it separately, so a
        // single unlock event calls setTrialNew five times, once with each trial's root.
        trial5Obj = Trial(ChapterMode.Trial5, Trial5DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial6Obj = Trial(ChapterMode.Trial6, Trial6DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial7Obj = Trial(ChapterMode.Trial7, Trial7DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial8Obj = Trial(ChapterMode.Trial8, Trial8DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        trial9Obj = Trial(ChapterMode.Trial9, Trial9DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.cycleTrialUnlockData);
        // Shares its condition with trials 14 to 17 further down, so a change to this unlock data
        // affects five trials.
        trial10Obj = Trial(ChapterMode.Trial10, Trial10DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial11Obj = Trial(ChapterMode.Trial11, Trial11DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial12Obj = Trial(ChapterMode.Trial12, Trial12DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial13Obj = Trial(ChapterMode.Trial13, Trial13DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial14Obj = Trial(ChapterMode.Trial14, Trial14DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial15Obj = Trial(ChapterMode.Trial15, Trial15DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial16Obj = Trial(ChapterMode.Trial16, Trial16DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial17Obj = Trial(ChapterMode.Trial17, Trial17DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial10UnlockData);
        trial18Obj = Trial(ChapterMode.Trial18, Trial18DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial18UnlockData);
        trial19Obj = Trial(ChapterMode.Trial19, Trial19DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial19UnlockData);
        trial20Obj = Trial(ChapterMode.Trial20, Trial20DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial20UnlockData);
        trial21Obj = Trial(ChapterMode.Trial21, Trial21DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.trial21UnlockData);
        // Has the same unlock data as trials 25 to 28 but the type OtherTrial, so the type can't
        // be derived from the unlock condition.
        trial22Obj = Trial(ChapterMode.Trial22, Trial22DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.clanUnlockData);
        trial23Obj = Trial(ChapterMode.Trial23, Trial23DataHandler.Instance.dataRoot, ChapterType.InternalForce, unlocks.trial23UnlockData);
        trial24Obj = Trial(ChapterMode.Trial24, Trial24DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.mysteryTrialUnlockData);
        trial25Obj = Trial(ChapterMode.Trial25, Trial25DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial26Obj = Trial(ChapterMode.Trial26, Trial26DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial27Obj = Trial(ChapterMode.Trial27, Trial27DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial28Obj = Trial(ChapterMode.Trial28, Trial28DataHandler.Instance.dataRoot, ChapterType.Clan, unlocks.clanUnlockData);
        trial100Obj = Trial(ChapterMode.Trial100, Trial100DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);
        trial101Obj = Trial(ChapterMode.Trial101, Trial101DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);
        trial200Obj = Trial(ChapterMode.Trial200, Trial200DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);
        trial201Obj = Trial(ChapterMode.Trial201, Trial201DataHandler.Instance.dataRoot, ChapterType.OtherTrial, unlocks.hdUnlockData);

        // The numeric value of the mode becomes part of the module name: the value 12 gives
        // "trial12". Progress is saved under that name, so renumbering a mode would separate the
        // trial from its saved module. The parameter type also guarantees the kind of root that
        // onUnlock checks for.
        SimpleChapterObject Trial(ChapterMode number, TrialDataRoot root, ChapterType type, UnlockSystemData unlock) =>
            Make(number, root, $"trial{(int)number}", type, unlock);

        // The assignment stores the object in chapterObjs and also yields it as the result. Before
        // that, the initializer runs the setter of unlockData, which subscribes onUnlock. A mode
        // used twice would silently replace the earlier entry, while the replaced object stayed
        // subscribed.
        SimpleChapterObject Make(ChapterMode chapterMode, ISimpleChapterDataRoot root, string module, ChapterType type, UnlockSystemData? unlock) =>
            chapterObjs[chapterMode] = new SimpleChapterObject(this, root, module, type) { unlockData = unlock };
    }
}
