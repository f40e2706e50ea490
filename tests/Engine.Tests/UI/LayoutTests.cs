/*
 * Checks the way of a layout from XML text to a package and on into its baked form.
 * LayoutStyles.Read turns the shared styles into what LayoutReader needs, and the reader gathers
 * mistakes in a list of problems instead of stopping at them. The helper Read takes whole files
 * and insists that this list stays empty, while the test of mistakes calls ReadItems itself and
 * looks into the list. LayoutFile then writes a package and opens it again for comparison.
 */
using System.Text.RegularExpressions;
using Engine.UI.Layouts;

namespace Engine.Tests.UI;

public class LayoutTests
{
    /// <summary>
    /// A style can build on another one and replace part of it, as number-dark does with the color
    /// of number. Colors can be given by name, so the baked package below can ask for "ink 50%".
    /// </summary>
    private const string Styles = """
        <styles>
          <color name="ink" value="#1A1614" />
          <color name="seal" value="#C8321F" />
          <style name="small" font-size="36" color="#6B5B4C" />
          <style name="number" font-size="40" bold="true" color="ink" />
          <style name="number-dark" style="number" color="#FBF4E4" />
        </styles>
        """;

    [Fact]
    public void The_examples_of_the_manual_are_read_as_they_stand()
    {
        // The manual is read from the repository itself, so a changed example there can fail this
        // test until the expected names below follow.
        var manual = File.ReadAllText(Path.Combine(Repository(), "docs", "screens", "layouts.md"));
        var package = new List<KeyValuePair<string, string>>();
        // Singleline lets the dot run over line ends, and the lazy match stops at the first
        // closing fence, so that two examples don't melt into one. The pattern wants a bare line
        // feed after the opening fence.
        foreach (Match block in Regex.Matches(manual, "```xml\n(.*?)```", RegexOptions.Singleline))
        {
            var text = block.Groups[1].Value;
            // Style examples are left out, since Read brings the styles of this class. An example
            // without an items root gets one, and the growing count gives each its own file name.
            if (!text.StartsWith("<styles"))
                package.Add(new($"layouts.md-{package.Count}", text.StartsWith("<items") ? text : $"<items>{text}</items>"));
        }

        var items = Read(package.ToArray());

        Assert.Equal(
            ["EquipmentCellNode", "SellNode", "SellAdapterNode", "SellMainNode", "MailCellNode"], items.Items.Select(item => item.Name));
        var cell = items.Items[0];
        Assert.Equal(
            ["frame", "icon", "levelLabel", "star1", "star2", "star3", "star4", "star5", "", "", ""], cell.Elements.Select(child => child.Name));
        Assert.Equal(8, cell.Elements[3].Group);
        Assert.Equal("ui://CommonUI/CellOrange", cell.Elements[0].Bindings[0].Values[4]!.Value.Text);
        Assert.Equal("adapterNode", items.Items[3].Elements[0].Name);
        Assert.Equal("ui://TestUI/SellAdapterNode", items.Items[3].Elements[0].Item);
        Assert.Equal("m97xtadkw0", items.Items[3].Id);
    }

    /// <summary>
    /// The rows use single quotes to stay readable in C#; they become double quotes before the text
    /// is read.
    /// </summary>
    [Theory]
    [InlineData("<text name='a' colour='#FFFFFF' />", "no attribute 'colour'")]
    [InlineData("<text name='a' color='pink' />", "'color' takes #RRGGBB")]
    [InlineData("<text name='a' style='shouting' />", "no style 'shouting'")]
    [InlineData("<image shown='quality:blu' />", "no page 'blu', only white, blue")]
    [InlineData("<image shown='colour:blue' />", "no controller 'colour'")]
    [InlineData("<image left='icon.right' />", "names no edge")]
    [InlineData("<image left='0' right='0' width='20' />", "contradict")]
    [InlineData("<row><image left='0' /></row>", "places this element")]
    [InlineData("<img />", "<img> is no element")]
    [InlineData("<image><on page='quality:blue' alpha='1' /><on page='mark' alpha='0' /></image>", "follows the controller 'quality' already")]
    [InlineData("<image name='a' /><transition name='t'><tween of='b' alpha='1' /></transition>", "no element 'b'")]
    [InlineData("<image name='a' /><swing name='s' of='a' for='1' rotation='5' />", "goes between two values")]
    public void A_mistake_is_named_with_its_line(string content, string expected)
    {
        var problems = new List<LayoutProblem>();
        // The content stands on the third line of the text, after the items line and the
        // controllers, and the check for "cell.xml(3," relies on that. A line added above it would
        // shift the number.
        var text = $"""
            <items><component name="Cell">
            <controller name="quality" pages="white blue" /><controller name="mark" />
            {content.Replace('\'', '"')}
            </component></items>
            """;
        LayoutReader.ReadItems("TestUI", "cell.xml", text, LayoutStyles.Read("styles.xml", Styles, problems), problems);

        // Single also demands that one mistake doesn't bring a second problem after it. The styles
        // report into the same list, so they have to be free of mistakes too.
        var problem = Assert.Single(problems);
        Assert.Contains(expected, problem.Text);
        Assert.StartsWith("cell.xml(3,", problem.ToString());
    }

    [Fact]
    public void An_item_like_another_one_adds_and_replaces()
    {
        var package = Read(new KeyValuePair<string, string>("a.xml", """
            <items>
              <button name="Tab" size="224 96" mode="radio">
                <controller name="state" pages="up down" />
                <image name="face" src="resting" /><image src="line" /><text name="title" />
              </button>
              <button name="LockedTab" like="Tab" size="200 96">
                <image name="face" src="locked" /><image name="lock" src="lock" />
              </button>
            </items>
            """));

        // The second item keeps the order of the first: "face" is replaced where it stood, the
        // unnamed line and the title are taken over, and "lock", which is new, comes last. The
        // width 200 replaces 224, while mode and controller are inherited.
        var tab = package.Items[1];
        Assert.Equal(["face", "", "title", "lock"], tab.Elements.Select(element => element.Name));
        Assert.Equal("ui://TestUI/locked", tab.Elements[0].Find(LayoutProperty.Source)!.Value.Value.Text);
        Assert.Equal((200, "state"), (tab.Horizontal.Size.Offset, tab.Controllers[0].Name));
        Assert.NotNull(tab.Find(LayoutProperty.Mode));
    }

    [Fact]
    public void A_baked_package_holds_the_same_as_its_files()
    {
        // One item holds many kinds of content at once: names that aren't ASCII, an empty page
        // name, a negated page, a bound edge, a tween, list cells and a transition. A new kind of
        // content needs a place here to be covered by the comparison.
        var package = Read(new KeyValuePair<string, string>("a.xml", """
            <items>
              <button name="第一" id="s3r54" size="200 100" mode="check">
                <controller name="quality" pages="white,,dark red" page="dark red" />
                <text name="title" text="升級\n[color=#FF0000]12[/color]" shown="quality:!white" left="icon.right 16" middle="0">
                  <on page="quality:white" color="ink 50%" at="10 20" tween="0.2 in-quad" />
                </text>
                <loader name="icon" size="50 50" />
                <list name="list" item="CommonUI/ItemNode" gap="8"><cell title="一" selected="true" /></list>
                <transition name="ani" play="auto" times="-1"><tween of="icon" at="0.5" for="1" alpha="0 &gt; 1" end-label="end" /></transition>
              </button>
            </items>
            """));
        package.Pictures.Add(new LayoutPicture { Name = "cell-white", Id = "x1", Sheet = 2, Width = 64, SliceLeft = 24, Tiled = true });

        var baked = LayoutFile.Open(LayoutFile.Write(package));

        // Id and name have to lead to the same index, and the size can be asked for by index
        // before the item is read.
        var index = baked.IndexOf("s3r54");
        Assert.Equal(index, baked.IndexOf("第一"));
        Assert.True(baked.TrySize(index, out var width, out var height));
        Assert.Equal((200, 100), (width, height));
        Assert.Equivalent(package.Pictures[0], baked.Pictures[0], strict: true);
        var item = baked.ReadItem(index);
        // The file name is copied over and the line numbers are set to zero on the source side, so
        // these don't count in the strict comparison. All other public values must come back
        // alike.
        item.File = package.Items[0].File;
        ForgetLines(package.Items[0]);
        Assert.Equivalent(package.Items[0], item, strict: true);
    }

    /// <summary>
    /// Changes the item in place. Cells of a list are elements with lines of their own, so they are
    /// joined to the elements before the lines are cleared.
    /// </summary>
    private static void ForgetLines(LayoutItem item)
    {
        item.Line = 0;
        item.Controllers.ForEach(each => each.Line = 0);
        item.Transitions.ForEach(each => each.Line = 0);
        foreach (var element in item.Elements.Concat(item.Elements.SelectMany(each => each.Cells)))
            element.Line = 0;
    }

    private static LayoutPackage Read(params KeyValuePair<string, string>[] files)
    {
        var problems = new List<LayoutProblem>();
        var package = LayoutReader.ReadPackage("TestUI", files, LayoutStyles.Read("styles.xml", Styles, problems), problems);
        // Covers the styles as well as the files, so a test that goes on has read both without a
        // problem.
        Assert.Empty(problems);
        return package;
    }

    /// <summary>
    /// Climbs from the folder of the test program until one holds Game.slnx. Above the root
    /// GetDirectoryName gives null and Path.Combine throws, so a missing file ends in an exception
    /// and not in an endless loop.
    /// </summary>
    private static string Repository()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Game.slnx")))
            folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
