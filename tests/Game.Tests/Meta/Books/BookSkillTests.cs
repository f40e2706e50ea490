namespace Game.Tests.Meta;

/// <summary>Every shipped book acts in the real battle.</summary>
public sealed class BookSkillTests : BookBout
{
    [Theory]
    [MemberData(nameof(Table))]
    public void A_book_changes_the_fight_until_it_is_given_back(BoutResult result, BoutSetting setting, int[] books) =>
        ProveAll(result, setting, books, takeAway: static id => Hub.ungainBook(Hub.bookDataRoot.getData(id)!), give: static id =>
        {
            Learn(id);
            Hero.ins.getBookIns(id)!.removePropertyValue(); // what any book adds must not pass for its skill
        });

    [Fact]
    public void The_table_has_every_book()
    {
        var proven = Table.SelectMany(static row => (int[])row[2]);
        Assert.Equal(SamplePlayer.New.LoadHub().bookDataRoot.dataList.Select(static book => book.id).Order(), proven.Order());
    }

    [Fact]
    public void The_marks_that_a_book_adds_do_not_set_it_off_again()
    {
        Begin(2300);
        Learn(215);
        Hub.bookDataRoot.getData(215)!.upgradeLevel(4);
        var foe = Hero.findNearestTarget()!;
        var before = foe.signObj?.count ?? 0;

        Hero.addSignToUnit(foe, 3);

        Assert.Equal(before + 3 + 5, foe.signObj!.count);
    }
}
