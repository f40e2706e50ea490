/*
 * Checks the parts drawn over the battle: lent nodes, flights, score texts, titles, progress bars
 * and the life bars of enemies. A test enters as the new player through the constructor, takes
 * nodes from Main or Hud, and plays a stretch of game time before it looks at them. Lent nodes go
 * through pop and push methods on Main, so what one borrower leaves behind could show up at the
 * next. Several tests therefore use the same node twice. Times and numbers in the asserts depend
 * on each other, so change them together.
 */
using CommonUI;
using EducationUI;

namespace Game.Tests.Screens;

public sealed class HudTests : GameTest
{
    public HudTests() => EnterAs(SamplePlayer.New);

    private static EducationBattleUINode Hud => Main.battleUINode;

    [Fact]
    public void Every_kind_is_lent_again_after_it_came_back()
    {
        foreach (var kind in GObjectStack.Urls.Keys)
        {
            // The node gets a parent first, so that the next check can show that giving it back
            // takes it out of the tree and hides it.
            var node = Main.AddChild(Main.popGObject<UIObject>(kind)!);
            Main.pushGObject(node, kind);
            Assert.Equal((false, null), (node.Visible, node.Parent));
            // The tuple is evaluated from left to right: the node is lent again before its
            // visibility is read.
            Assert.Equal((node, true), (Main.popGObject<UIObject>(kind), node.Visible));
        }
    }

    [Fact]
    public void No_more_than_eight_lights_are_under_way()
    {
        // Giving back nothing must be harmless and must not count as a light.
        Main.pushLightGlobNode(null);
        // Ten are asked for. The two requests beyond the limit give null, which OfType drops, so
        // eight remain.
        var lights = Enumerable.Range(0, 10).Select(_ => Main.popLightGlobNode()).OfType<LightGlobNode>().ToList();
        Assert.Equal(8, lights.Count);
        // The light is given back when its flight ends. That frees one place, so the first request
        // below gets this light and the second gets null.
        lights[0].moveTo(new Vector2(500, 0), () => Main.pushLightGlobNode(lights[0]));
        Play(0.5);
        Assert.Equal((lights[0], null), (Main.popLightGlobNode(), Main.popLightGlobNode()));
    }

    [Fact]
    public void News_of_a_finished_task_leaves_a_chiefs_life_and_clock_in_sight()
    {
        var (clock, news) = (Hud.bossHealthNode.timeNode, BattlePassUI.BPGetNode.CreateInstance()!);
        UIRoot.Instance.AddChild(news);
        news.startAni(null);
        Play(1);
        // Both places are converted to the coordinates of Main, where Y grows downwards. The upper
        // edge of the news must lie below the lower edge of the clock.
        Assert.True(news.GetChild("node")!.ConvertTo(Vector2.Zero, Main).Y > clock.ConvertTo(clock.Size, Main).Y);
    }

    [Theory]
    [InlineData(900, 0)]
    [InlineData(0, -900)]
    [InlineData(-300, 700)]
    [InlineData(0, 0)]
    public void A_flight_takes_the_short_way_and_ends_at_its_target(float x, float y)
    {
        var from = new Vector2(400, 1000);
        var to = from + new Vector2(x, y);
        // The same input is tried fifty times, so that a result which varies between calls is
        // still held to the limits.
        for (var i = 0; i < 50; i++)
        {
            var arc = FlightArc.Between(from, to, 1.5f, 1);
            // Neither distance can be negative, so the sum bounds both ends at once. The time 1.1
            // lies beyond the duration of 1 and must still give the target.
            Assert.InRange(Vector2.Distance(arc.At(0), from) + Vector2.Distance(arc.At(1.1f), to), 0, 0.1f);
            // The short way is never more than half a turn in either direction.
            Assert.InRange(arc.deltaRadian, -MathF.PI, MathF.PI);
        }
    }

    /// <summary>
    /// Points that don't fly are counted while the text rises, so 12.2 is there after 0.95 seconds.
    /// Points that fly count on arrival: the total is still 0 then, and 12.2 after 1.65 seconds.
    /// </summary>
    [Theory]
    [InlineData(false, 12.2)]
    [InlineData(true, 0)]
    public void Points_are_counted_once_when_they_rise_or_when_they_arrive(bool flies, double atFirst)
    {
        PlayUntil(() => Fight.canAttack);
        Main.increasePauseCount(); // they don't wait for the game
        var (total, layer) = (0.0, Main.battleNode.scoreUINode);
        PvpUnitScoreTextNode.AddText(Fight.hero, 12.2, flies, Hud.pvpProgressNode, points => total += points);
        var text = (PvpUnitScoreTextNode)layer.GetChildAt(0);
        Play(0.95);
        // The text rounds 12.2 up to 13, while the callback gets the exact number.
        Assert.Equal((atFirst, "得分+13", 1), (total, text.textLabel.Text, layer.ChildCount));
        Play(0.7);
        Assert.Equal((12.2, 0), (total, layer.ChildCount));
        // The text has left the layer by now but keeps its last position, which must be that of
        // the bar.
        if (flies)
            Assert.InRange(Vector2.Distance(text.Position, Hud.pvpProgressNode.ConvertTo(Vector2.Zero, layer)), 0, 1);
    }

    /// <summary>
    /// The 3 points come 0.2 seconds after the 20 and join their text, which makes 23. The 5 come
    /// 0.3 seconds later and get a text of their own, which replaces the older one. The total still
    /// reaches 28.
    /// </summary>
    [Fact]
    public void Points_that_come_fast_share_a_text_and_older_ones_make_room()
    {
        PlayUntil(() => Fight.canAttack);
        var (total, layer) = (0.0, Main.battleNode.scoreUINode);
        Score(20);
        Play(0.2);
        Score(3);
        Assert.Equal("得分+23", Shown());
        Play(0.3);
        Score(5);
        Assert.Equal("得分+5", Shown());
        Play(1.2);
        Assert.Equal((28, 0), (total, layer.ChildCount));

        void Score(double points) => PvpUnitScoreTextNode.AddText(Fight.hero, points, false, Hud.pvpProgressNode, add => total += add);
        // Single also fails if two texts are in the layer at once.
        string Shown() => ((PvpUnitScoreTextNode)Assert.Single(layer.Children)).textLabel.Text;
    }

    [Theory]
    [InlineData(true, "限時挑戰！")]
    [InlineData(false, "勁敵來襲！")]
    public void A_title_warns_of_the_time_or_of_a_boss(bool isTimed, string warning)
    {
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay); // the first stage has had its title
        var titles = Main.uiNode.stageInfoNode;
        // The stage flag is true in both rows, so isTimed alone decides which warning appears.
        titles.playQuickStartAction("", isTimeLimitOrBossStage: true, isTimed, changeCallback: null, endCallback: null);
        PlayUntil(() => titles.stageInfoNode.stageLabel.Text == warning);
    }

    /// <summary>
    /// Of ten waves the ninth is drawn at 8.5, so the bar keeps a visible gap before the end. The
    /// tenth fills it and hides the stage label.
    /// </summary>
    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(9, 8.5, true)]
    [InlineData(10, 10, false)]
    public void Only_the_last_wave_fills_the_bar(int wave, double shown, bool isNamed)
    {
        var bar = Hud.goldTrialNode3;
        bar.setMaxValue(10);
        bar.setValue(wave);
        Play(1);
        Assert.Equal((shown, shown, isNamed), (bar.Value, bar.curStageBar.Value, bar.curStageBar.stageLabel.Visible));
    }

    /// <summary>
    /// In the second row one point separates the scores: the flag value is 20.1 and the bar is held
    /// five below it, at 15.1, with the flag hidden. When the score beats the record, as 1900 does
    /// 1700, both values meet at 90 and the caption changes.
    /// </summary>
    [Theory]
    [InlineData(1200, 1800, 20, 80, true, "得分：")]
    [InlineData(1200, 1201, 15.1, 20.1, false, "得分：")]
    [InlineData(1500, 2500, 50, 85, true, "得分：")]
    [InlineData(1900, 1700, 90, 90, false, "新紀錄：")]
    [InlineData(2200, 2800, 25, 85, true, "得分：")]
    [InlineData(2900, 2800, 100, 100, false, "新紀錄：")]
    public void The_bar_of_a_duel_stays_behind_the_record(
        double score, double best, double bar, double flag, bool isFlagged, string caption)
    {
        var node = Hud.pvpProgressNode;
        node.reload(Main, TrialBarsPreview.MakeDuels(), score, best);
        Assert.Equal(
            (bar, flag, isFlagged, caption),
            (Math.Round(node.Value, 1), Math.Round(node.maxBar.Value, 1), node.maxBar.Visible, node.scoreLabel.title1.Text));
    }

    [Fact]
    public void A_text_shows_its_weapon_and_the_next_one_does_not()
    {
        var text = Main.popUnitTextNode()!;
        var inner = text.textNode.textNode;
        var branch = Main.mainData.equipmentDataRoot.getData(2)!.config;
        text.page.SelectedPage = "heal";
        text.showText("+1,250", equipmentConfig: branch);
        Assert.Equal(branch.url, ((WeaponIconNode)inner.weaponNode.weaponNode.GetChildAt(0)).iconNode.Url);
        // The right edge of the icon must stay left of the number, so the two don't overlap.
        Assert.True(inner.weaponNode.Visible && inner.weaponNode.X + inner.weaponNode.Width < inner.damageLabel1.Left);
        // The same node is used again without a weapon, and the icon of the text before must not
        // stay.
        text.showText("60");
        Assert.False(inner.weaponNode.Visible);
    }

    [Fact]
    public void Lost_life_stays_pale_for_a_moment_and_is_not_handed_on()
    {
        var bar = (EnemyHealthNode)Main.AddChild(Main.popEnemyHealthNode()!);
        // In the first round the bar keeps its owner, in the second it is given back and lent
        // again.
        foreach (var changesOwner in (bool[])[false, true])
        {
            bar.Value = bar.Max;
            Play(0.1);
            bar.Value = bar.Max / 2;
            Play(0.2);
            // At half life the bar has half its width while the pale part still has the full one.
            // The ratio is near 2, so 1.9 leaves a little room.
            Assert.True(bar.lostBar.Visible && bar.lostBar.Width > 1.9f * bar.bar.Width);
            if (changesOwner)
            {
                Main.pushEnemyHealthNode(bar);
                Main.AddChild(Main.popEnemyHealthNode()!);
            }

            // With the same owner the pale part may take up to 0.8 seconds in all to vanish. After
            // a change of owner it must be gone within 0.05.
            Play(changesOwner ? 0.05 : 0.6);
            Assert.False(bar.lostBar.Visible);
        }
    }
}
