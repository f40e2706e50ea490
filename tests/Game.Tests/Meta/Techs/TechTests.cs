/*
 * Checks how techs gain levels, how a list tech hands out others, and how their texts read. The
 * first two tests begin a run on the bench, pick techs through Hero.addTech and read the result
 * from Hub's data and from Hero.ins, which holds what the run has gained.
 */
using System.Text.RegularExpressions;
using Game.Tests.Battle;

namespace Game.Tests.Meta;

/// <summary>Levels, lists and descriptions of techs.</summary>
public sealed class TechTests : SkillBench
{
    /// <summary>
    /// The second pick lifts the rate from 0.15 to 0.23. Were both picks kept side by side, it
    /// would be 0.15 + 0.23 = 0.38. Tech and book share the id 138.
    /// </summary>
    [Fact]
    public void A_second_pick_replaces_the_first_and_the_end_of_the_run_takes_both()
    {
        Begin(1300);
        var (tech, book) = (Hub.getTechData(138)!, Hub.bookDataRoot.getData(138)!);

        Hero.addTech(tech);
        Hero.addTech(tech);
        Assert.Equal(0.15 + 0.08, book.finalRate, 4);

        Hero.ins.clearTech();
        Assert.Equal((1, 0, null), (tech.level, book.finalRate, Hero.ins.getBookIns(138)));
    }

    [Fact]
    public void A_list_grants_one_tech_with_each_level_and_stops_at_its_end()
    {
        Begin(1300);
        var list = Hub.getTechData(1001)!;
        // Keeps the first three entries, so the end of the list is near. The list must hold at
        // least five, or RemoveRange throws.
        list.techList.RemoveRange(3, 2);

        Hero.addTech(list);
        Hero.addTech(list);
        Assert.Equal([1001, 138, 115], Hero.ins.techInses.Keys);
        Assert.Equal(Hub.getTechData(163)!.unlockActualDesc, list.nextLevelActualDesc);

        // Nine levels are asked for and one is left: the call still succeeds and grants 163. The
        // next call finds the end and returns false.
        Assert.True(list.upgradeLevel(9));
        Assert.False(list.upgradeLevel(1));
        Assert.Equal([1001, 138, 115, 163], Hero.ins.techInses.Keys);
        // The two picks are recorded, while the levels gained through upgradeLevel directly are
        // not.
        Assert.Equal([new(1001, 1), new(1001, 1)], Hero.ins.techParams);
    }

    [Fact]
    public void No_description_shows_a_gap_or_a_zero()
    {
        Begin(1300);
        var books = Hub.bookDataRoot.dataList.SelectMany(static book =>
            new[] { book.unlockActualDesc, book.actualDesc, book.maxLevelActualDesc });
        var techs = Hub.techDataRoot.dataList.SelectMany(static tech =>
            new[] { tech.unlockActualDesc, tech.actualDesc, tech.nextLevelActualDesc, tech.maxLevelActualDesc }
                .Append(tech.config.categoryDesc));

        // Colour tags are removed first, since their brackets would look like unfilled
        // placeholders. The pattern then finds a bracket, a brace or a lone zero: "0%" fails,
        // while "10" and "0.5" pass.
        Assert.All(books.Concat(techs), static text =>
            Assert.DoesNotMatch(@"[\[{]|(?<![\d.])0(?![\d.])", Regex.Replace(text, @"\[/?color[^\]]*\]", "")));
        Assert.Equal([TechCategory.sdl, TechCategory.tlz, TechCategory.lj, TechCategory.none],
            new[] { 76, 80, 84, 138 }.Select(static id => Hub.getTechData(id)!.config.category));
    }
}
