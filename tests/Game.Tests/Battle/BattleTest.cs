using EducationUI;

namespace Game.Tests.Battle;

/// <summary>
/// The test driver with methods for battles. A test's constructor sets up as much of a battle as it needs:
/// <see cref="SetUpField"/>, <see cref="SetUpBattle"/> or <see cref="SetUpFoeFight"/>. All three use <see cref="EmptyTables"/>.
/// </summary>
public abstract partial class BattleTest : GameTest
{
    private BattleObject? course;

    protected static UnitManager Units => Main.unitMgr;

    protected static Hero Hero => Fight.hero;

    protected ChapterData Chapter { get; private set; } = null!;

    protected TestStage Stage { get; private set; } = null!;

    public override void Dispose()
    {
        course?.forceStopBattle();
        base.Dispose();
    }

    /// <summary>Sets up an empty field for units.</summary>
    /// <param name="packages">With "EducationUI" among them the main screen has its layout; without packages it is empty.</param>
    protected static void SetUpField(params string[] packages)
    {
        var recycler = new SceneObject("Recycler").Add<Recycler>();
        recycler.AddBin("Node", made => made.Add<CCNode>());
        recycler.AddBin(UnitNode.className, made => made.Add<UnitNode>());
        recycler.AddBin(UnitNode.contactClassName, made => made.Add<UnitContactNode>());
        PackageBinders.BindAll();
        foreach (var package in packages)
            CacheManager.AddPackage(package);
        UseBare(packages.Length > 0 ? EducationNode.CreateInstance()! : new EducationNode());
        Main.awakeBattleScene();
        Main.startUnit();
        Units.start();
    }

    /// <summary>Sets up a battle of the main journey without starting it. Its stages end when the test says so.</summary>
    protected void SetUpBattle()
    {
        SetUpField("ButtonUI", "CommonUI", "EquipmentSkillUI", "EducationUI");
        BattleUtils.Instance.resetView(ScreenParams.Width, ScreenParams.Height);
        course = Main.battleObject = new BattleObject { mainNode = Main };
        course.start();
        AfterEachFrame = () => course.update(Time.Delta);
        Chapter = MakeChapter();
        Chapter.updateParams(5); // far enough not to be told how the story begins
        Hub.chapterData = Chapter;
    }

    /// <summary>Adds a unit of a test's own class to the field.</summary>
    protected static T Enter<T>(int group = UnitGroup.Foe, Dictionary<string, object?>? parameters = null) where T : Unit
    {
        ClassNames.Add<T>();
        return (T)Units.createUnit(group, parameters, typeof(T).Name);
    }

    protected static ChapterData MakeChapter(params (int StartWave, int Pictures)[] places)
    {
        var grounds = places.Select(place => $$"""{"id":{{place.Pictures}},"startWave":{{place.StartWave}},"name":"山门" }""");
        return MakeChapter($$$"""
            {"config":{"1":{"stageLimit":100,"stage":[{"id":1}],"template":{"1":{"stage":[{"id":1}]}},"loopStage":[{"template":1,"count":2}],
            "loopStart":2,"bg":[{{{string.Join(',', grounds)}}}] }},"wave":{"1":{} }}
            """);
    }

    /// <param name="module">The module's configuration, with a chapter 1.</param>
    protected static ChapterData MakeChapter(string module)
    {
        var root = new ChapterConfigRoot();
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>(module));
        var chapter = new ChapterData();
        chapter.reloadByConfig(root.getConfig(1)!);
        return chapter;
    }

    protected void Start(ChapterData? chapter = null)
    {
        Stage = new TestStage { mainNode = Main, chapterData = chapter ?? Chapter };
        Fight.startBattle(Stage.chapterData, Stage, null);
    }

    protected void StartAndFight(ChapterData? chapter = null)
    {
        Start(chapter);
        PlayTo(BattleStatus.WaveStay);
    }

    /// <summary>Plays until the battle has this status; fails if that doesn't happen.</summary>
    protected static void PlayTo(BattleStatus status) => PlayUntil(() => Fight.battleStatus == status, $"the battle's status is {(int)status}");

    protected TestFoe EnterFoe(float x = 20)
    {
        var foe = Enter<TestFoe>();
        foe.xy = new(x, 0);
        return foe;
    }

    /// <summary>Answers the open window by closing it.</summary>
    protected static void Answer() =>
        Assert.IsAssignableFrom<IPopupWindow>(PopupManager.Instance.GetTopWindow()).CloseWindowDoEvent(() => { });

    protected sealed class TestStage : BattleStageObject
    {
        public bool IsOver { get; set; }

        public bool CanRevive { get; set; }

        public bool CanAddTime { get; set; }

        public List<double> Gold { get; } = [];

        public override bool isStageOver => IsOver;

        public override bool canRevive => CanRevive;

        public override bool canTimeOutRevive => CanAddTime;

        public override double singleEnemyGold => 7;

        public override void runChangeStageAction()
        {
            base.runChangeStageAction();
            IsOver = false;
        }

        public override void collectGold(Foe foe, double gold, LeaveBattleType leaveBattleType, bool needAni) => Gold.Add(gold);
    }

    protected sealed class TestFoe : Foe
    {
        public bool IsBoss { get; set; }

        public override bool isBoss => IsBoss;

        public override UnitInsParameters getUnitInsParameter() => new() { maxHealth = 10 };

        public override void enterLeaveState() => deleteDirty();

        protected override void initState() => stateMachine = new Stillness { unit = this };

        protected override void popExtraParts()
        {
            base.popExtraParts();
            footCenter = battleObject.edge.moveRect.Center;
        }
    }

    /// <summary>The states of a unit that only stands still.</summary>
    private sealed class Stillness : StateMachine
    {
        public override void Reload(string[] stateTypes, string initType)
        {
            ClassNames.Add<Standing>();
            base.Reload([nameof(Standing)], nameof(Standing));
        }
    }

    private sealed class Standing : Game.Battle.State
    {
        public override string stateType => nameof(Standing);

        public override void DidEnter(Game.Battle.State? previous) { }

        public override void WillExit(Game.Battle.State? next, bool disposed) { }
    }
}
