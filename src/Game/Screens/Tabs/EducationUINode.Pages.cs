/*
 * Creates a page object for each tab, builds the pages ahead of use and switches between them.
 * startPagePackage has to run first, because it sets the page properties and fills packageObjDict,
 * which the other methods read. MakePagesAhead then builds the pages in timed steps, while a
 * property such as talentNode completes its page at once through preLoadNode.
 */
namespace EducationUI;

/// <summary>The pages behind the tabs.</summary>
public partial class EducationUINode
{
    /// <summary>Seconds between two parts of pages that are created ahead, so that no frame contains more than one.</summary>
    private const float PartPause = 0.15f;

    private readonly Dictionary<EduTab, EduTabPackageObj> packageObjDict = [];

    public TrialTabPackageObj trialTabPackageObj { get; private set; } = null!;

    /// <summary>
    /// Reading this creates and completes the page if necessary; a new one stays hidden until show.
    /// </summary>
    public TrialUI.TrialMenuNode trialNode => (TrialUI.TrialMenuNode)trialTabPackageObj.preLoadNode()!;

    public TrainingTabPackageObj trainingTabPackageObj { get; private set; } = null!;

    public TrainingUI.TrainingMainNode trainingNode => trainingTabPackageObj.adapterNode.mainNode;

    public TalentUI.TalentMainNode talentNode => (TalentUI.TalentMainNode)talentTabPackageObj.preLoadNode()!;

    public EquipmentUI.HeroEquipMainNode equipNode => (EquipmentUI.HeroEquipMainNode)equipTabPackageObj.preLoadNode()!;

    public TourTabPackageObj tourTabPackageObj { get; private set; } = null!;

    /// <summary>None for a tour without a board.</summary>
    public TourUI.TourMainNode? tourNode => (TourUI.TourMainNode?)tourTabPackageObj.preLoadNode();

    public EquipTabPackageObj equipTabPackageObj { get; private set; } = null!;

    public TalentTabPackageObj talentTabPackageObj { get; private set; } = null!;

    public StoreTabPackageObj storeTabPackageObj { get; private set; } = null!;

    public StoreUI.StoreMainNode storeNode => (StoreUI.StoreMainNode)storeTabPackageObj.preLoadNode()!;

    public EduTabPackageObj? GetPage(EduTab tab) => packageObjDict.GetValueOrDefault(tab);

    private void startPagePackage()
    {
        trialTabPackageObj = Start<TrialTabPackageObj>(EduTab.Trial);
        trainingTabPackageObj = Start<TrainingTabPackageObj>(EduTab.Training);
        tourTabPackageObj = Start<TourTabPackageObj>(EduTab.Tour);
        equipTabPackageObj = Start<EquipTabPackageObj>(EduTab.Equipment);
        talentTabPackageObj = Start<TalentTabPackageObj>(EduTab.Talent);
        storeTabPackageObj = Start<StoreTabPackageObj>(EduTab.Store);

        T Start<T>(EduTab tab) where T : EduTabPackageObj, new()
        {
            var page = new T { mainNode = mainNode! };
            // Registered before start, so that GetPage already finds the page while start runs.
            packageObjDict[tab] = page;
            page.start();
            if (page.isThere)
                page.addPackage(); // windows use it too
            return page;
        }
    }

    /// <summary>Creates the pages in the order of their tabs. A page that is needed earlier is created at once.</summary>
    private void MakePagesAhead(EduTab tab)
    {
        // Stays on a tab while MakeNextPart returns true, then goes on: after Trial (1) comes
        // Talent (2), and so on to Store (6). Value 7 has no page, so the chain ends there.
        // Starting with None would end it at once.
        if (GetPage(tab) is { } page)
            Scope.After(PartPause, () => MakePagesAhead(page.MakeNextPart() ? tab : tab + 1));
    }

    private void StopPages()
    {
        foreach (var page in packageObjDict.Values)
            page.stop();
    }

    private void reloadPagePackage(EduTab before, EduTab next)
    {
        // Hiding comes first, so that the next page has the last word on shared parts such as the
        // top bar, which the tour's hide sets back to normal. None has no page, so its call is
        // skipped.
        GetPage(before)?.hide();
        GetPage(next)?.show();
    }
}
