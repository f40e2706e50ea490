namespace Game.Tests.Battle;

public sealed class FoeNameTests : BattleTest
{
    [Fact]
    public void Names_and_bars_of_two_chiefs_on_one_spot_stand_apart()
    {
        SetUpFoeFight();
        var chiefs = new[] { Enter(560, 3), Enter(2550, 3) };
        foreach (var chief in chiefs)
        {
            chief.stateMachine.paused = true;
            chief.addHeadUIHeight(HeadUIOrder.Health, 40);
        }

        for (var frame = 0; frame < 60; frame++)
        {
            chiefs[1].xy = chiefs[0].xy;
            Frames(1);
        }

        var names = chiefs.Select(chief => chief.foeNode.nameLabel!).OrderBy(name => name.Y).ToList();
        Assert.All(names, name => Assert.True(name.Visible));
        Assert.True(names[1].Top - names[0].Y >= names[0].Height / 3); // room for the upper one's health bar
    }

    [Fact]
    public void Foes_of_one_kind_wear_all_its_looks_in_turn()
    {
        SetUpFoeFight();
        foreach (var body in FoePropertyDataHandler.Instance.configRoot.configList.Where(static body => body.Figures.Length > 1))
        {
            var worn = body.Figures.Select(_ => body.NextFigure()).ToList();
            Assert.Equal(body.Figures.Order(), worn.Order());
            Assert.All(worn, figure => Assert.NotNull(SkeletonAnimation_Init.getSkeletonAnimation(figure)));
        }
    }
}
