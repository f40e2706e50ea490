using EquipmentUI;

namespace Game.Tests.Social;

/// <summary>Borrowing an ally's equipment.</summary>
public sealed class SuitLoanTests : GameTest
{
    private const string Lent = """{"1": {"es": {"0": {"id": 2404, "data": {}}, "1": {"id": 1220, "data": {}}}}}""";

    [Fact]
    public void An_ally_lends_the_same_pieces_again_the_next_day()
    {
        EnterAs(SamplePlayer.Late);
        var clan = ClanSample.Pretend(SamplePlayer.Late, Hub);
        clan.Mems[1].Infos["suit"] = StringConvert.GZipCompressString(Lent);
        Hub.TakeClan(clan);
        Assert.Equal(2404, Borrow());

        Fight.hero!.endTryUseSuit();
        Skip(TimeSpan.FromDays(1));
        Assert.Equal(2404, Borrow());
    }

    private int? Borrow()
    {
        Open(new EquipmentSuitUseWindow());
        Tap(((EquipmentSuitUseWindow)Top!).viewNode.list.Children.OfType<EquipmentSuitUseCellNode>().ElementAt(1).useBtn);
        return Fight.hero!.curWeaponData?.config.id;
    }
}
