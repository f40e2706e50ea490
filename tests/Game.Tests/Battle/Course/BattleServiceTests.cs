namespace Game.Tests.Battle;

/// <summary>What units, skills and screens ask of the running battle.</summary>
public sealed class BattleServiceTests : BattleTest
{
    public BattleServiceTests() => SetUpBattle();

    [Fact]
    public void Speed_follows_the_player_and_the_skills()
    {
        Start();
        Fight.speedUp = true;
        Assert.Equal(2, Time.Scale);
        Fight.pauseEngine();
        Assert.Equal(0, Time.Scale);
        Fight.speedUp = false;
        Main.mainData.setSpeedupSetting(true);
        Fight.resumeEngine();
        Assert.Equal(2, Time.Scale);
    }

    [Fact]
    public void Foes_leave_what_they_have_or_what_the_stage_gives()
    {
        Start();
        var foe = EnterFoe();
        Fight.collectStageResource(foe, LeaveBattleType.Death);
        foe.foeGold = 0;
        Fight.collectStageResource(foe, LeaveBattleType.Death);
        Assert.Equal([7, 0], Stage.Gold);
    }

    [Theory]
    [InlineData(new[] { 1f }, false, true, false)]
    [InlineData(new[] { 35f }, false, false, true)]
    [InlineData(new[] { 1f, 20f }, false, false, false)]
    [InlineData(new[] { 1f }, true, false, false)]
    public void An_arrow_points_to_foes_out_of_sight(float[] places, bool boss, bool left, bool right)
    {
        StartAndFight();
        foreach (var place in places)
            EnterFoe(place).IsBoss = boss;
        Play(1.6);
        Assert.Equal((left, right), (Main.battleUINode.leftWarnNode.Visible, Main.battleUINode.rightWarnNode.Visible));
    }

    [Fact]
    public void No_arrow_points_to_a_foe_whom_the_leaning_view_shows()
    {
        StartAndFight();
        BattleCameraRig.Create().BattleCamera.ForcePosition(new Vector2(Hero.xy.X + 6, 0));
        EnterFoe(Hero.xy.X + 10);
        Play(1.6);
        Assert.False(Main.battleUINode.rightWarnNode.Visible);
    }

    [Theory]
    [InlineData(6, 0)]
    [InlineData(-14, 0)]
    [InlineData(17, 0)]
    [InlineData(5, 14)]
    public void The_view_shows_the_hero_and_a_boss_however_far_he_stands_or_flies(float gap, float height)
    {
        BattleCameraRig.Create().Page = 1;
        var camera = Main.camera!;
        StartAndFight();
        var boss = EnterFoe(Hero.xy.X + gap);
        boss.IsBoss = true;
        Stage.addFoe(boss);
        boss.xy += new Vector2(0, height);
        Play(2);
        Assert.InRange(camera.WorldToScreen(Hero.xy).X, 50, 1450);
        Assert.InRange(camera.WorldToScreen(boss.xy).X, 50, 1450);
        Assert.InRange(camera.WorldToScreen(boss.xy).Y, 400, 2150);
        var place = Fight.room!.roomNode!.bgNode!;
        var corner = camera.WorldToScreen(place.convertToWorldSpace(new Vector2(0, 0)));
        Assert.True(corner.X <= 0, "the scenery ends in the picture");

        boss.xy = new Vector2(Hero.xy.X + 30, 0);
        Play(6);
        Assert.Equal(15, camera.View.Width, 2);
    }

    [Fact]
    public void Warnings_threaten_the_other_side_only()
    {
        Start();
        var foe = EnterFoe();
        foe.xy = Hero.xy;
        var area = Fight.addWarningArea(foe, FoeRangeType.circle, 3, UnitWarningFollowType.Unit, default);
        Assert.True(Fight.inWarningArea(Hero));
        Assert.False(Fight.inWarningArea(foe));
        Assert.True(Fight.intersectWarningArea(Hero, Hero.xy + new Vector2(9, 0), Vector2.One));

        foe.xy += new Vector2(6, 0);
        Assert.True(Fight.inWarningArea(Hero));
        Play(0.05);
        var outside = new List<WarningAreaObject>();
        Assert.False(Fight.inWarningArea(Hero, all: true, outAction: outside.Add));
        Assert.Equal([area], outside);
        Fight.removeWarningArea(area);
        Assert.False(Fight.inWarningArea(foe, foe.xy, Vector2.One));
    }

    [Fact]
    public void A_hit_that_kills_is_told_after_what_it_took()
    {
        Start();
        var foe = EnterFoe();
        var news = new List<string>();
        Fight.foeChangeHealthEvent += (_, _, health, _, _) => news.Add($"{health} left");
        Fight.foeDeathEvent += _ => news.Add("dead");
        Fight.triggerFoeChangeHealth(foe, foe, 4, 6, 6);
        foe.deleteDirty();
        Fight.triggerFoeChangeHealth(foe, foe, 0, 4, 4);
        Assert.Equal(["4 left", "0 left", "dead"], news);
    }
}
