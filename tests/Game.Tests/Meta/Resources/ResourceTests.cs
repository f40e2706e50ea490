/*
 * Checks how EducationData counts resources, on tables that hold just three entries: 1 starts with
 * 30, 2 with 90 and a limit of 100. The constructor subscribes to the change event and the task
 * event, and both write into `news` in the order they are raised. A test that compares the whole
 * list therefore also proves that nothing else was reported.
 */
namespace Game.Tests.Meta;

public sealed class ResourceTests : GameTest
{
    private static readonly RewardChannel Someone = new("tsk");

    private readonly EducationData hub = new();
    private readonly List<string> news = [];

    public ResourceTests()
    {
        WithoutContent();
        EmptyTables.Load();
        EmptyTables.Load(ResourceDataHandler.Instance, """{"config":{"1":{"count":30},"2":{"count":90,"limit":100},"13":{}}}""");
        // Subscribing comes after preload, so whatever loading reports stays out of `news`.
        hub.preload();
        hub.changeResourceDetailEvent += (id, before, now) => news.Add($"{id}: {before} {now}");
        hub.statAction += ps => news.Add($"task {ps.type}: {ps.cnt}");
    }

    /// <summary>
    /// From 30 gold, -50 would leave -20. With zeroPreserve the count stops at 0, and the task then
    /// hears -30, the real change.
    /// </summary>
    [Theory]
    [InlineData(20, true, 50)]
    [InlineData(-50, true, 0)]
    [InlineData(-50, false, -20)]
    public void Gold_comes_and_goes(double change, bool keepsZero, double left)
    {
        hub.addResource(Resource.Gold, change, Someone, zeroPreserve: keepsZero);
        Assert.Equal(left, hub.resourceCount(Resource.Gold));
        Assert.Equal([$"task {TaskType.HDJB}: {left - 30}", $"task {TaskType.DTHDJB}: 1", $"1: 30 {left}"], news);
    }

    [Fact]
    public void A_debt_is_not_forgiven()
    {
        // 30 - 40 leaves -10, and the next -5 leads to -15: a count already below zero is not
        // lifted to 0.
        hub.removeResource(Resource.Gold, 40, Someone);
        hub.addResource(Resource.Gold, -5, Someone);
        Assert.Equal(-15, hub.resourceCount(Resource.Gold));
    }

    [Fact]
    public void Nobody_has_more_than_the_limit()
    {
        hub.addGem(30, Someone);
        hub.addGem(30, Someone);
        // 90 + 30 stops at 100, the second gift changes nothing and reports nothing, yet
        // totalCount takes both in full: 90 + 30 + 30 = 150.
        Assert.Equal(["2: 90 100"], news);
        Assert.Equal(150, hub.resourceData(Resource.Gem)!.totalCount);
        hub.addGem(double.NaN, Someone);
        Assert.Equal(100, hub.resourceCount(Resource.Gem));
        ExpectError("在变更资源2时发生错误");
    }

    /// <summary>
    /// A cost of 150 takes the 30 there are, but the task hears 150. A negative cost raises no
    /// change event and still reaches the task.
    /// </summary>
    [Theory]
    [InlineData(20, 10)]
    [InlineData(150, 0)]
    [InlineData(-5, 30)]
    public void Spending_takes_no_more_than_there_is(double cost, double left)
    {
        hub.costGold(cost, Someone);
        Assert.Equal(left, hub.resourceCount(Resource.Gold));
        Assert.Equal(left == 30 ? [$"task {TaskType.SYJB}: {cost}"] : [$"1: 30 {left}", $"task {TaskType.SYJB}: {cost}"], news);
    }

    [Fact]
    public void What_still_flies_to_its_counter_cannot_be_spent()
    {
        hub.addGold(100, Someone, temp: true);
        // Temporary gold is in resourceCount but not in the shown total, so 50 lacks 20 unless the
        // second argument lets it count.
        Assert.Equal((130, 30), (hub.resourceCount(Resource.Gold), hub.totalShowGold));
        Assert.Equal((false, true, 20), (hub.checkGoldEnough(50), hub.checkGoldEnough(50, true), hub.getGoldLackCount(50)));
        hub.clearTempGold();
        Assert.True(hub.checkGoldEnough(50));
    }

    [Fact]
    public void The_player_is_shown_new_pieces_once()
    {
        hub.addResource(Resource.Q0WChip, 1, Someone);
        var pieces = hub.resourceData(Resource.Q0WChip)!;
        Assert.Equal([true, false], [pieces.viewChip(), pieces.viewChip()]);
        hub.addResource(Resource.Q0WChip, 1, Someone);
        Assert.False(pieces.viewChip());
    }

    [Fact]
    public void Sixty_seconds_make_a_minute_played()
    {
        // The loop runs somewhat past one minute and still expects a single report.
        for (var i = 0; i < 60 * 61; i++)
        {
            Engine.GameLoop.Frame(Engine.Time.FixedStep);
            hub.update(Engine.Time.Delta);
        }

        Assert.Equal([$"task {TaskType.DTZXSC}: 1"], news);
    }
}
