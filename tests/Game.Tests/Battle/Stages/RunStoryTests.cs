/*
 * Plays runs and writes down what appears on the screen, to compare it with a ledger kept in a
 * text file. After a step of play, Look gathers the title, the foes, the hero's health and the
 * texts in view and passes them to Tell, which adds to story what is new. Compare then holds story
 * against the ledger under a heading. The test of the places plays nothing and fills story itself.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Game.Tests.Battle;

/// <summary>What the player reads, and whom he meets, in a run by each kind of rules and on a stretch of the road.</summary>
public sealed partial class RunStoryTests : GameTest
{
    private const int LongestRun = 180;

    /// <summary>How far a name, a bar or an icon may be from its owner's head.</summary>
    private const float Aside = 150;

    private readonly List<string> story = [];
    /// <summary>
    /// Lines already told, with their numbers masked, and also a key of stage and id for each kind
    /// of foe that has come.
    /// </summary>
    private readonly HashSet<string> told = [];
    /// <summary>
    /// The stage object whose event is already subscribed to, so that a foe isn't told of twice.
    /// </summary>
    private BattleStageObject? watched;
    private string title = "";
    private string health = "";
    private int stageTold = -1;

    private static Hero Hero => Fight.hero;

    [Theory]
    [InlineData(ChapterMode.Trial1, 1)] // beat boxes
    [InlineData(ChapterMode.Trial1, 2)] // let none escape
    [InlineData(ChapterMode.Trial3, 11)]
    [InlineData(ChapterMode.Trial3, 12)] // with borrowed books
    [InlineData(ChapterMode.Trial4, 12)]
    [InlineData(ChapterMode.Trial5, 1)]
    [InlineData(ChapterMode.Trial9, 12)]
    [InlineData(ChapterMode.Trial10, 1)]
    [InlineData(ChapterMode.Trial11, 4)]
    [InlineData(ChapterMode.Trial18, 1)]
    [InlineData(ChapterMode.Trial25, 1)]
    [InlineData(ChapterMode.Trial100, 1, 3)]
    [InlineData(ChapterMode.Trial200, 1, 1)]
    [InlineData(ChapterMode.Trial201, 5, 4)]
    public void A_run_goes_as_it_was_told(ChapterMode mode, int level, int eventWeek = 1)
    {
        // The week is set before the player enters, so that the event trials are those of that
        // week.
        SetWeek(eventWeek);
        EnterAs(SamplePlayer.Mid);
        var trial = ((TrialDataRoot)Hub.getChapterObject(mode)!.dataRoot).getData(level)!;
        Assert.True(Main.changeTrialWait(trial, hadChooseSuit: true));
        Main.EnterTrial(trial);
        var steps = 0;
        // The run is over when the main line fights again. The first 20 steps don't count for
        // that, as the main line may still be on then; the other limit ends a run that would go on
        // too long.
        PlayRun(() => ++steps > 2 * LongestRun || steps > 20 && Fight is { isNormalBattle: true, battleStatus: BattleStatus.WaveStay }, () =>
        {
            Look();
            if (Fight.battleStatus != BattleStatus.WaveStay)
                RandomSync._randomSharedInstance = new Random(7); // so that an offer doesn't depend on how often the fight before has drawn
            if (mode != ChapterMode.Trial100) // it ends with the hero
                Help();
        });
        Compare($"{mode} level {level}");
    }

    [Fact]
    public void The_road_leads_past_a_chief_through_defeats_and_a_new_beginning_to_a_breakthrough()
    {
        EnterAs(SamplePlayer.Mid);
        DevSteps.GoToStage(109);
        Go(() => Main.curStage >= 111, Help);

        // The order of the falls matters: the first revival is taken with the tea break, the
        // second is paid for, and after the third no button is pressed.
        Fall("he falls, and a tea break revives him");
        Tap(Open<ReviveWindow>().viewNode.adsBtn);
        Wait(5);
        Fight.stageObj.updateRevive(240);
        Fall("he falls, and pays");
        Tap(Open<ReviveWindow>().viewNode.gemBtn);
        Wait(5);
        Fall("he falls, and that is it");
        Wait(20);

        Tell("he begins anew while a stage is announced");
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStart);
        // Half a second into the announcement, so that the reset comes in its midst.
        Play(0.5);
        Hub.reset(Main.curStage);
        Wait(25);

        Tell("he breaks through");
        // With half his health gone, the line on his health at the next stage shows whether the
        // breakthrough restores it.
        Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth / 2);
        Open(new BreakthroughWindow());
        Wait(25);
        Compare("the road");

        void Fall(string news)
        {
            // He has to fall in the middle of a fight, so an announcement or a change of stage is
            // waited out.
            PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
            Tell(news);
            Hero.ins.changeCurrentHealth(-Hero.ins.maxHealth);
            Hero.triggerDeath();
        }

        void Wait(int seconds)
        {
            // A step lasts half a second. For 5 seconds left starts at 10, and the check that
            // finds 0 comes after ten steps.
            var left = 2 * seconds;
            Go(() => left-- == 0, null);
        }

        void Go(Func<bool> until, Action? help)
        {
            for (var step = 0; !until(); step++)
            {
                // 600 steps are 300 seconds, after which the message says where the road got
                // stuck.
                Assert.True(step < 600, $"stuck on stage {Main.curStage + 1} at {Fight.battleStatus} under {Top}");
                Fight.autoAttacking = true;
                Play(0.5, framesPerSecond: 30);
                // Look comes before the help and before a reward window is closed, so that the
                // story holds the state the player would have seen.
                Look();
                help?.Invoke();
                if (step % 10 == 9)
                    (Top as RewardWindow)?.CloseBtnEvent();
            }
        }
    }

    [Fact]
    public void Each_place_of_the_road_has_its_pictures_where_they_belong()
    {
        EnterAs(SamplePlayer.Mid);
        var ground = Fight.room!.roomNode!.bgNode!;
        foreach (var place in Fight.chapterConfig!.bg)
        {
            ground.bgConfig = place;
            story.Add($"{place.id} {place.name}: {string.Join(", ", [.. ground.sprites.Select(Where), .. ground.skeletons.Select(Where)])}");
        }

        Compare("places");

        static string Where(CCNode picture) => string.Create(CultureInfo.InvariantCulture, $"{NameOf(picture)} at {picture.x:0} {picture.y:0}");

        // A figure with nothing on its first track also counts as "once".
        static string NameOf(CCNode picture) => picture is not SkeletonAnimation figure ? "picture"
            : FieldWatch.NameOf(figure) + (figure.state.Track(0) is { Loop: true } ? " for ever" : " once");
    }

    /// <summary>The hero loses no health, and needs some blows for the strongest foe.</summary>
    private static void Help()
    {
        if (Fight.battleStatus != BattleStatus.WaveStay)
            return;

        Hero.healthIns.recover();
        // Without foes the default stands in, because Max would throw on an empty sequence of
        // plain numbers; the attack then stays as it is.
        var strongest = Main.unitMgr.activeEnemies().OfType<Foe>().Select(static foe => foe.healthIns.maxHealth).DefaultIfEmpty().Max();
        // The attack is raised and never lowered, so a hero who is strong enough keeps his own.
        if (Hero.healthIns.attack < strongest / 10)
            Hero.healthIns.attackObj.setBaseValue(strongest / 10);
    }

    private void Compare(string heading)
    {
        var ledger = new Ledger("Game.Tests/Battle/Stages/runs.txt");
        ledger.Note(heading, story);
        // A single test fills only some of the headings in the ledger, so this is not a comparison
        // of the whole.
        ledger.Compare(isAll: false);
    }

    private void Look()
    {
        if (Fight.stageObj is { } stage && stage != watched)
        {
            watched = stage;
            // The first foe of a kind in a stage is told of with its numbers. Another of that kind
            // adds a line only if its text differs in more than numbers.
            stage.createFoeEvent += foe => Tell(
                $"stage {stage.currentStage + 1}: {foe.ins.foeConfig.id} comes with {ObjectConvert.toMPString(foe.healthIns.maxHealth)} health, {ObjectConvert.toMPString(foe.healthIns.attack)} attack",
                always: !told.Contains($"{stage.currentStage} {foe.ins.foeConfig.id}") && told.Add($"{stage.currentStage} {foe.ins.foeConfig.id}"));
        }

        var banner = Main.uiNode.stageInfoNode;
        var now = string.Join(" | ", Reading.Of(banner));
        if (now != title)
            Tell($"title: {title = now}", always: true);
        // The left side is read before the assignment on the right, so this compares the old key
        // with the new one and stores it in one go. Stage 109 with inner stage 2 gives 109002.
        if (Fight.battleStatus == BattleStatus.WaveStay && stageTold != (stageTold = Main.curStage * 1000 + Fight.currentStage))
            TellHealth();
        var layer = Main.battleNode.enemyUINode;
        var heads = Main.unitMgr.activeEnemies().OfType<Foe>().Where(static foe => !foe.isHidden).Select(foe => foe.getHeadXY(layer).X).ToList();
        foreach (var sign in layer.Children.Where(static sign => sign is { Visible: true, Alpha: > 0 }))
        {
            // TrueForAll holds for an empty list, so without the count each sign would be reported
            // when no foe is there.
            if (heads.Count > 0 && heads.TrueForAll(head => MathF.Abs(head - sign.X) > Aside))
                Tell($"over nobody's head: {sign.GetType().Name}");
        }

        Read(Main.battleUINode);
        if (Top is { } window)
            Read(window);
    }

    private void TellHealth()
    {
        // Rounded to tenths, so small differences don't change the story: 0.4567 gives 50 %.
        var now = $"he begins with {Math.Round(Hero.ins.currentHealth / Hero.ins.maxHealth, 1) * 100} % health";
        if (now != health)
            Tell(health = now, always: true);
    }

    private void Read(UIComponent view)
    {
        if (!view.IsInView)
            return;

        foreach (var line in Reading.Of(view).Where(static line => !line.Contains("weaponType=")))
            Tell(line);
    }

    /// <param name="always">Also if only the numbers are new.</param>
    private void Tell(string line, bool always = false)
    {
        // The line is recorded as told even when always is set, because Add comes first. "3 of 10"
        // and "4 of 10" both become "# of #", so the second is left out unless always is set.
        if (told.Add(Numbers().Replace(line, "#")) || always)
            story.Add(line);
    }

    /// <summary>
    /// Full stops are masked along with digits, so that 1.5 and 20 both shrink to a single sign.
    /// </summary>
    [GeneratedRegex(@"[\d.]+")]
    private static partial Regex Numbers();
}
