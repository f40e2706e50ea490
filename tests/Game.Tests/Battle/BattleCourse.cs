/*
 * Base for tests that play a whole battle frame by frame. The constructor builds the battle on the
 * main node and gives it a chapter. A test then calls Start or StartAndFight, moves time with
 * Play, PlayTo or PlayUntil, and steers the course through the switches of TestStage and the foes
 * it enters. All of these go through PlayFrame, which moves the game loop and the battle together.
 */
using System.Runtime.CompilerServices;
using EducationUI;

namespace Game.Tests.Battle;

/// <summary>A whole battle of the main line without a window, whose stages are over when the test says so.</summary>
public abstract class BattleCourse : BattleField
{
    protected BattleCourse()
    {
        BattleUtils.Instance.resetView(ScreenParams.Width, ScreenParams.Height);
        // The main node and the battle refer to each other, and both links are set before the
        // battle starts.
        Fight = Main.battleObject = new BattleObject { mainNode = Main };
        Fight.start();
        Chapter = MakeChapter();
        Chapter.updateParams(5); // far enough not to be told how the story begins
        Main.mainData.chapterData = Chapter;
    }

    protected BattleObject Fight { get; }

    protected ChapterData Chapter { get; }

    protected TestStage Stage { get; private set; } = null!;

    protected Hero Hero => Fight.hero;

    public override void Dispose()
    {
        // The switch is static and would otherwise reach into the next test. The battle is stopped
        // before the base class clears up.
        WindowWithoutLayout.StaysOpen = false;
        Fight.forceStopBattle();
        base.Dispose();
    }

    /// <summary>
    /// Each place becomes one background: (3, 12) gives id 12 from wave 3 on. Without places the
    /// list of backgrounds is empty.
    /// </summary>
    protected static ChapterData MakeChapter(params (int StartWave, int Pictures)[] places)
    {
        var grounds = places.Select(place => $$"""{"id":{{place.Pictures}},"startWave":{{place.StartWave}},"name":"山门" }""");
        // With three dollar signs only three braces open a hole, so the double braces of the JSON
        // stay text.
        return MakeChapter($$$"""
            {"config":{"1":{"stageLimit":100,"stage":[{"id":1}],"template":{"1":{"stage":[{"id":1}]}},"loopStage":[{"template":1,"count":2}],
            "loopStart":2,"bg":[{{{string.Join(',', grounds)}}}] }},"wave":{"1":{} }}
            """);
    }

    /// <param name="module">As the configuration file has it, with a chapter 1.</param>
    protected static ChapterData MakeChapter(string module)
    {
        // A root of its own, so the chapter comes from the given text and not from the game's
        // configuration.
        var root = new ChapterConfigRoot();
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>(module));
        var chapter = new ChapterData();
        chapter.reloadByConfig(root.getConfig(1)!);
        return chapter;
    }

    protected override EducationNode MakeMain()
    {
        // Binders and packages have to be ready before the node is created from them.
        PackageBinders.BindAll();
        foreach (var package in (string[])["ButtonUI", "CommonUI", "EquipmentSkillUI", "EducationUI"])
            CacheManager.AddPackage(package);
        return EducationNode.CreateInstance()!;
    }

    protected void Start(ChapterData? chapter = null)
    {
        // Every start gets a new stage, with its switches off and its gold list empty.
        Stage = new TestStage { mainNode = Main, chapterData = chapter ?? Chapter };
        Fight.startBattle(Stage.chapterData, Stage, null);
    }

    protected void StartAndFight(ChapterData? chapter = null)
    {
        Start(chapter);
        PlayTo(BattleStatus.WaveStay);
    }

    protected void Play(double seconds)
    {
        // Rounded to whole frames: half a second is 30. Without rounding, any fraction left over
        // would cost one more frame.
        for (var frames = Math.Round(seconds * 60); frames > 0; frames--)
            PlayFrame();
    }

    /// <summary>As far as a status; the test fails when it doesn't come.</summary>
    protected void PlayTo(int status) => PlayUntil(() => Fight.battleStatus == status);

    /// <summary>
    /// The condition is asked before the first frame, so one that already holds plays nothing.
    /// After 1000 frames the test fails, and the message quotes the condition as the caller wrote
    /// it.
    /// </summary>
    protected void PlayUntil(Func<bool> isSo, [CallerArgumentExpression(nameof(isSo))] string what = "")
    {
        for (var frames = 0; !isSo(); frames++)
        {
            Assert.True(frames < 1000, $"the battle is at {Fight.battleStatus}, and never: {what}");
            PlayFrame();
        }
    }

    protected TestFoe EnterFoe(float x = 20)
    {
        var foe = Enter<TestFoe>();
        // Set after Enter, so it replaces the place that entering gave the foe.
        foe.xy = new(x, 0);
        return foe;
    }

    /// <summary>The player answers the window that is open.</summary>
    protected static void Answer() =>
        Assert.IsAssignableFrom<IPopupWindow>(PopupManager.Instance.GetTopWindow()).CloseWindowDoEvent(() => { });

    private void PlayFrame()
    {
        GameLoop.Frame(Time.FixedStep);
        // The battle is moved by hand, after the loop, so that Time.Delta is that of the frame
        // just run.
        Fight.update(Time.Delta);
    }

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

        /// <summary>
        /// Without the reset the next stage would be over as soon as it began.
        /// </summary>
        public override void runChangeStageAction()
        {
            base.runChangeStageAction();
            IsOver = false;
        }

        /// <summary>
        /// Only notes the sum and doesn't call the base, so a test can read what each foe brought.
        /// </summary>
        public override void collectGold(Foe foe, double gold, int leaveBattleType, bool needAni) => Gold.Add(gold);
    }

    protected sealed class TestFoe : Foe
    {
        public bool IsBoss { get; set; }

        public override bool isBoss => IsBoss;

        public override UnitInsParameters getUnitInsParameter() => new() { maxHealth = 10 };

        /// <summary>
        /// Goes at once, without a state for leaving, which Stillness doesn't have.
        /// </summary>
        public override void enterLeaveState() => deleteDirty();

        protected override void initState() => stateMachine = new Stillness { unit = this };

        protected override void popExtraParts()
        {
            base.popExtraParts();
            footCenter = battleObject.edge.moveRect.Center;
        }
    }

    /// <summary>For a unit that only stands there.</summary>
    private sealed class Stillness : StateMachine
    {
        /// <summary>
        /// Ignores the states it is given and puts Standing in their place. The class is added to
        /// ClassNames first, because the base is handed only its name.
        /// </summary>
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
