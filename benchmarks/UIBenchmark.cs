/*
 * Measures the processor cost of the UI with an invented package, BenchUI, written as XML in
 * memory. Run registers that package, then times a window, a list, an unchanged screen and a text,
 * reporting each as soon as it is measured. The cases share one UIRoot, so their order matters,
 * and what would weigh on the next case is removed first. Frame stands for one turn of the game:
 * an update of a sixtieth of a second, then a draw.
 */
using System.Text;
using Engine;
using Engine.Drawing;
using Engine.UI;
using Engine.UI.Layouts;
using Engine.Window;
using SkiaSharp;

namespace Benchmarks;

/// <summary>
/// What screens cost beside the pixels themselves: opening a window, filling a list, standing still, writing a number. Everything is
/// drawn on a canvas that throws it away.
/// </summary>
public sealed class UIBenchmark : IBenchmark
{
    private const int NestedItems = 120;
    private const int Rewards = 200;
    private const int HiddenPages = 6;
    private const int ObjectsOnPage = 300;

    /// <summary>
    /// Made ahead, so that formatting is not timed. Entry 3 holds 3 * 7919 = 23757, with group
    /// separators.
    /// </summary>
    private static readonly string[] Numbers = Enumerable.Range(0, 1000).Select(number => $"{number * 7919:N0}").ToArray();

    private readonly UICanvas drawing = new();
    private readonly Canvas canvas = new(new SKNoDrawCanvas(Screen.Width, Screen.Height));

    public string Name => "ui";

    public void Run(Action<string, double> report)
    {
        GameLoop.Reset();
        // Has to come before the cases: they create their components from BenchUI by name, and it
        // also begins the canvas on which the label is drawn.
        AddPackage();
        var root = UIRoot.Instance;

        report("window-open-ms", Measure.Of(() =>
        {
            // A new window in each pass, so creating its content counts as well as showing it.
            var window = new SampleWindow();
            window.Show();
            Frame();
            root.CloseWindow(window, dispose: true);
        }).Microseconds / 1000);

        var list = (UIList)((UIComponent)UIPackages.Create("BenchUI", "Rewards")!).GetChild("list")!;
        root.AddChild(list.Parent!);
        // The remainder keeps to the six pages of the cell's controller: row 8 gets page 2,
        // "blue", which also tints the background.
        list.RenderItem = static (index, cell) =>
        {
            cell.Icon = "ui://BenchUI/Icon";
            cell.Text = Numbers[index];
            ((UIComponent)cell).GetController(0)!.SelectedIndex = index % 6;
        };
        report("list-refresh-ms", Measure.Of(() =>
        {
            // Emptied first, so that each pass fills the list from 0 to 200 instead of setting the
            // same count again.
            list.ItemCount = 0;
            list.ItemCount = Rewards;
            root.FinishLayout();
        }).Microseconds / 1000);
        // Takes the list away, or its cells would be part of the idle frame below.
        root.RemoveChildren(dispose: true);

        root.ShowScreen("BenchUI", "MainScreen");
        Frame();
        // The frame before this one keeps the first layout and drawing out of the result.
        var idle = Measure.Of(Frame);
        report("idle-tree-ms", idle.Microseconds / 1000);

        var label = new TextField { FontSize = 40 };
        root.AddChild(label);
        var count = 0;
        report("text-write-us", Measure.Of(() =>
        {
            label.Text = Numbers[count++ % Numbers.Length];
            // Drawn directly rather than through the root, so that the main screen beside it does
            // not count.
            label.Draw(drawing);
        }).Microseconds);

        // What the drawing library alone needs for that: no tags, no lines, no fallback fonts.
        using var font = new SKFont(SKTypeface.Default, 40);
        using var paint = new SKPaint();
        report("text-write-bare-us", Measure.Of(() =>
        {
            using var text = SKTextBlob.Create(Numbers[count++ % Numbers.Length], font);
            canvas.Target.DrawText(text, 0, 0, paint);
        }).Microseconds);
        report("ui-alloc-bytes", idle.Bytes);
        GameLoop.Reset();
    }

    private void Frame()
    {
        UIRoot.Instance.Update(1 / 60f);
        UIRoot.Instance.Draw(canvas);
    }

    private void AddPackage()
    {
        drawing.Begin(canvas);
        var items = new StringBuilder("""
            <items>
              <button name="Cell" size="200 200">
                <controller name="quality" pages="white green blue purple orange red" />
                <image src="Icon" fill="0"><on page="quality:blue,red" color="#FF0000" /></image>
                <loader name="icon" size="160 160" center="0" middle="0" />
                <text name="title" font-size="40" outline="5 black" left="16" top="8" text="12" />
                <row center="0" bottom="12" gap="-8"><image src="Icon" size="40 40" repeat="5" /></row>
                <image src="Icon" size="48 48" right="-12" top="-12" shown="quality:green" />
              </button>
              <component name="Rewards" size="1500 2668"><list name="list" item="Cell" fill="48" layout="wrap-rows" gap="32" scroll="vertical" /></component>
              <component name="Nested" size="1456 2112">
                <image src="Icon" fill="0" />
            """);
        // Six cells to a row: cell 7 lands at 232, 100. Rows are 100 apart but cells 200 high, so
        // they overlap, and the last row ends at 2100 of 2112.
        for (var i = 0; i < NestedItems; i++)
            items.Append($"<button src=\"Cell\" at=\"{i % 6 * 232} {i / 6 * 100}\" title=\"{i}\" icon=\"Icon\" pages=\"quality:blue\" />");
        items.Append("</component><component name=\"MainScreen\" size=\"1500 2668\">");
        items.Append("<image src=\"Icon\" fill=\"0\" /><text font-size=\"40\" text=\"江湖小蝦米\" at=\"200 40\" />");
        for (var i = 0; i < 6; i++)
            items.Append($"<button src=\"Cell\" at=\"{i * 250} 2428\" title=\"試煉\" icon=\"Icon\" />");
        // Adds 6 * 300 = 1800 invisible texts, so the idle frame shows what a large hidden tree
        // costs.
        for (var page = 0; page < HiddenPages; page++)
        {
            items.Append($"<component name=\"page{page}\" size=\"1500 2668\" visible=\"false\">");
            for (var i = 0; i < ObjectsOnPage; i++)
                items.Append($"<text font-size=\"36\" at=\"{i % 10 * 150} {i / 10 * 80}\" text=\"{i}\" />");
            items.Append("</component>");
        }

        items.Append("</component></items>");
        var problems = new List<LayoutProblem>();
        var package = LayoutReader.ReadPackage(
            "BenchUI", [KeyValuePair.Create("bench.xml", items.ToString())], new LayoutStyles(), problems);
        // A layout with mistakes would give figures for something else, so the first one ends the
        // run.
        if (problems.Count > 0)
            throw new InvalidOperationException(problems[0].ToString());

        package.Pictures.Add(
            new LayoutPicture { Name = "Icon", Id = "icon1", Width = 160, Height = 160, FullWidth = 160, FullHeight = 160 });
        // Writes the package and opens it again, so the cases use what was read back. The picture
        // must be in it by then; its texture is plain white.
        UIPackages.Add(LayoutFile.Open(LayoutFile.Write(package)), static _ => Texture.White);
    }

    private sealed class SampleWindow : Engine.UI.Window
    {
        public SampleWindow() => Modal = true;

        protected override void OnInit() => Content = (UIComponent)UIPackages.Create("BenchUI", "Nested")!;
    }
}
