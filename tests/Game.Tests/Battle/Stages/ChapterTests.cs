/*
 * Checks how a chapter finds the difficulty and the wave of a stage, from small configurations
 * written into the tests. Read turns such a text into the chapter with id 1, which is then asked
 * about single stages, counted from zero in the wave tests.
 */
namespace Game.Tests.Battle;

public sealed class ChapterTests : BattleTest
{
    public ChapterTests() => SetUpField();

    /// <summary>
    /// Stage 75 lies in the third block of ten since 50, hence 1.1 to the third power = 1.331. The
    /// factor 1.159274 at stage 5045 is 1.03 to the fifth power.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 1)] // as configured
    [InlineData(40, 2 * 1.2, 1.5)] // the last of ten asks for a weapon
    [InlineData(45, 2 * 0.3, 1)] // the others are easier
    [InlineData(75, 2 * 0.3 * 1.331, 1)] // three blocks since many foes got harder
    [InlineData(1995, 8 * 0.3 / 5, 1)]
    [InlineData(5000, 100, 10)]
    [InlineData(5045, 100 * 1.159274, 10 * 1.159274)] // after the last entry it grows for ever
    public void Foes_get_stronger_with_the_stages(int stage, double health, double attack)
    {
        // Two tables, because the growth per block would bury the late stages.
        var minions = stage < 1000 ? """{"startWave":50,"healthRate":1.1}""" : "";
        // The difficulties are out of order, so an entry has to be found by its startWave and not
        // by its position. A rate that is left out counts as 1.
        var found = Read($$$"""
            {"config":{"1":{}},"minionRequire":[{{{minions}}}],"weaponRequire":[{"startWave":0},{"startWave":40,"healthRate":1.2,"attackRate":1.5}],
            "difficulty":[{"startWave":5000,"healthRate":100,"attackRate":10},{"startWave":0},{"startWave":31,"healthRate":2},{"startWave":1000,"healthRate":8}]}
            """).getMainDifficultyConfig(stage);
        Assert.Equal((health, attack), (found.healthRate, found.attackRate), Nearly);
    }

    [Fact]
    public void After_the_written_stages_the_last_ones_repeat()
    {
        var chapter = Read("""
            {"config":{"1":{"stage":[{"id":1},{"id":2}],"template":{"1":{"stage":[{"id":3},{"id":4}]}},"loopStage":[{"template":1,"count":2}],"loopStart":4}},
            "wave":{"1":{},"2":{},"3":{},"4":{}}}
            """);
        // The written stages are 1, 2 and twice 3, 4. From index 4 the last two repeat, so 8001
        // gives (8001 - 4) % 2 = 1, the second of them.
        Assert.Equal([1, 2, 3, 4, 3, 4, 3, 4, 3], Enumerable.Range(0, 9).Select(stage => chapter.getWaveConfig(stage)!.id));
        Assert.Equal(4, chapter.getWaveConfig(8001)!.id);
    }

    [Fact]
    public void Open_stages_are_filled_with_new_foes_and_those_the_player_knows()
    {
        var chapter = Read("""
            {"config":{"1":{"stage":[{"id":1}],"template":{"1":{"stage":[{"id":1},{"id":-1},{"id":-1},{"id":9}]}},
            "replaceStage":[{"template":1,"count":1,"foeScene":[{"wave":5,"scene":1}]},{"template":1,"count":1,"foeScene":[{"group":8,"scene":2}]}],
            "stagePool":{"1":{"list":[{"type":"one","wave":[{"id":5},{"id":6},{"id":7,"unlockWave":99}],"group":[{"id":8}]},{"type":"aoe","wave":[{"id":4}]}]}},
            "foeScene":{"1":{"count":4,"stagePool":1,"pos":{"newFoe":[2],"major":[3]}},"2":{"count":4,"stagePool":1,"pos":{"newFoe":[4]}}}}},
            "wave":{"1":{},"4":{},"5":{},"6":{},"7":{},"9":{"group":[3,-1],"isBoss":true}},"group":{"3":{},"8":{}}}
            """);
        // An id of -1 is a gap. Positions count from one within the template: the second takes the
        // new foe's wave 5, and the third a known one from the pool, where 6 is left because 5 has
        // just come and 7 unlocks at 99.
        Assert.Equal([1, 1, 5, 6], Enumerable.Range(0, 4).Select(stage => chapter.getWaveConfig(stage)!.id));
        var filled = chapter.getWaveConfig(8)!;
        // The second round of the template ends at index 8 with wave 9, whose own gap is filled
        // with the new group 8. The filled wave is no boss although its configuration says so.
        Assert.Equal((9, "3,8", false), (filled.id, string.Join(',', filled.groupConfigs.Select(static group => group.id)), filled.isBoss));
        // A filled stage is kept, so asking again doesn't draw other foes.
        Assert.Same(filled, chapter.getWaveConfig(8));
    }

    /// <summary>
    /// The tolerance is relative to the expected value, which comes first, so it suits rates of
    /// 0.48 and of 100 alike.
    /// </summary>
    private static bool Nearly((double Health, double Attack) a, (double Health, double Attack) b) =>
        Math.Abs(a.Health - b.Health) < 1e-4 * a.Health && Math.Abs(a.Attack - b.Attack) < 1e-4 * a.Attack;

    private static ChapterConfig Read(string module)
    {
        var root = new ChapterConfigRoot();
        root.initialize(JsonParse.DeserializeObject<Dictionary<string, object?>>(module));
        return root.getConfig(1)!;
    }
}
