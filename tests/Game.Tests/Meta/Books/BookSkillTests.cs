namespace Game.Tests.Meta;

/// <summary>Every shipped book acts in the real battle.</summary>
[BeginsFirst]
public sealed class BookSkillTests : BookBout
{
    [Theory]
    [MemberData(nameof(Schools))]
    public void A_book_changes_the_fight_until_it_is_given_back(BoutSetting school) =>
        ProveAll(school, Table, takeAway: static id => Hub.ungainBook(Hub.bookDataRoot.getData(id)!), give: static id =>
        {
            Learn(id);
            Hero.ins.getBookIns(id)!.removePropertyValue(); // what any book adds must not pass for its skill
        });

    [Fact]
    public void The_table_has_every_book()
    {
        var proven = Table.SelectMany(static row => row.Ids);
        Assert.Equal(SamplePlayer.New.LoadHub().bookDataRoot.dataList.Select(static book => book.id).Order(), proven.Order());
    }

    [Fact]
    public void No_wave_brings_more_helpers_than_the_one_before()
    {
        SamplePlayer.New.LoadHub();
        Begin(EquipmentDataHandler.Instance.configRoot.configs.Values.First(static item => item.abilityIds.Contains(214)).id);
        Hub.bookDataRoot.dataList.ForEach(static book => Learn(book.id));
        var helpers = Enumerable.Range(0, 3).Select(_ =>
        {
            EndWave(BoutSetting.Plain);
            Play(1.5);
            return Hero.unitMgr.activeUnits(UnitGroup.Hero).Count() + Hero.unitMgr.activeUnits(UnitGroup.Npc).Count() - 1;
        }).ToList();
        Assert.Equal([2, 2, 2], helpers); // that of the book and that of the sword
    }

    [Fact]
    public void A_slowed_foe_may_leave_the_field_alive()
    {
        Begin(1300);
        Learn(5);
        var foe = Hero.findNearestTarget()!;
        Hero.skillManager.getAllSkills(all: true).OfType<BookSkill5>().Single().enemyTriggerHitflyStop(foe);
        Assert.True(foe.getProperty(BattleProperty.SpeedRate) < 1);

        foe.deleteDirty();
        Play(Hub.bookDataRoot.getData(5)!.config.aTime + 1);

        Assert.True(Runs("BookSkill5"));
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

    [Fact]
    public void Two_books_that_enlarge_the_same_shot_add_up()
    {
        Begin(4300);
        Learn(239);
        Learn(242);
        var second = Hero.skillManager.getAllSkills(all: true).OfType<EquipmentSkill>().First(static skill => skill.skillOrder == 2);
        Assert.Equal(1.3f, second.createBulletInstance(Hub.bookDataRoot.getData(7)!.config.bullet!, default).scale, 3);
    }
}
