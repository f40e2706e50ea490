/*
 * Starts, stops and restarts the nodes of foes and bullets, because a node keeps parts between
 * uses and must not carry old looks along. MakeFoe writes the foe's configuration as JSON and
 * reads it back through FoeDataHandler, so that each start can get another figure, weapon or name.
 */
namespace Game.Tests.Battle;

/// <summary>The nodes of foes and bullets.</summary>
public sealed class ViewNodeTests : BattleTest
{
    private const string Hand = "Rweapon";

    public ViewNodeTests() => SetUpField("EducationUI", "EducationOtherUI");

    [Fact]
    public void A_foe_wears_what_its_kind_wears()
    {
        var node = CCNode.node<FoeNode>();
        node.start(MakeFoe(1, "branch", "斗笠剑客"), Main, Main.battleNode.enemyUINode);
        var (first, label) = (node.sa!, node.nameLabel!);
        // The configured size [2,4] times the scale 1.5 gives (3, 6).
        Assert.Equal((new Vector2(3, 6), 1.5f, true), (node.size, first.scaleY, label.Visible));
        node.foeIns = node.foeIns;
        Assert.Same(first, node.sa);

        node.stop();
        // The same figure is used for the next foe, which would stay invisible if start did not
        // restore the opacity.
        first.setAlpha(0); // it died
        node.start(MakeFoe(1, null, ""), Main, Main.battleNode.enemyUINode);
        Assert.Equal(1, node.sa!.state.Opacity);
        node.stop();
        node.start(MakeFoe(9, null, ""), Main, Main.battleNode.enemyUINode);
        Assert.Same(label, node.nameLabel);
        Assert.False(label.Visible);
        // Character 9 needs other animation data, while the label is kept and only hidden for the
        // empty name.
        Assert.NotSame(first.state.Data, node.sa!.state.Data);
    }

    [Theory]
    [InlineData("arrow", 1, true, false)]
    [InlineData("", 1, false, true)]
    [InlineData("", -1, false, false)]
    public void A_bullet_is_a_figure_or_a_picture_or_nothing(string figure, int icon, bool hasFigure, bool hasPicture)
    {
        var node = CCNode.node<BulletNode>();
        var config = new BulletConfig { Scale = 2, Size = { 0.5f, 0.25f }, Visible = true };
        config.reload(new BulletConfigRoot());
        node.start(config, Game.Core.SortingLayer.Bullet, figure, icon, 2);
        Assert.Equal((hasFigure, hasPicture), (node.sa != null, node.iconNode != null));
        // (0.5, 0.25) times the config's scale 2 times the 2 passed to start gives (2, 1).
        if (hasFigure)
            Assert.Equal(new Vector2(2, 1), node.size);
        node.stop();
        Assert.Equal((Vector2.Zero, 0), (node.size, node.childrenCount));
    }

    private static FoeIns MakeFoe(int character, string? weapon, string name)
    {
        // Two braces open and close a hole in these strings, so closing JSON braces next to each
        // other need a space between them. A null weapon becomes an empty attachment.
        FoeFiles.Use(
            $$"""{"1":{"character":{{character}},"displayName":"{{name}}","size":[2,4]} }""",
            $$"""{"1":{"basic":{"property":1},"spine":{"slots":[{"slot":"{{Hand}}","attachment":"{{weapon}}"}]} } }""",
            """{"1":{"health":10}}""");
        return new FoeIns { foeConfig = FoeDataHandler.Instance.configRoot.getConfig(1)!, scale = 1.5f };
    }
}
