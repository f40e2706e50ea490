using System.Numerics;
using System.Runtime.CompilerServices;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>How the parts of a screen react to the player and to time.</summary>
public class ScreenTests
{
    private const string Tabs = """
        <button name="Tab" size="100 50" />
        <component name="Screen" size="400 400" >
          <controller name="tab" pages="battle bag shop" />
          <button name="bag" src="Tab" mode="check" selects="tab:bag" deselects="tab:battle" /><button name="shop" src="Tab" selects="tab:shop" />
        </component>
        """;

    [Fact]
    public void Tabs_and_pages_go_together()
    {
        using var stage = new UIStage(Tabs);
        var screen = stage.Show<UIComponent>("Screen");
        var tab = screen.GetController("tab")!;
        var (bag, shop) = (screen.GetChild<Button>("bag")!, screen.GetChild<Button>("shop")!);
        var pages = new List<string>();
        tab.Changed.Add(() => pages.Add(tab.SelectedPage));

        stage.Tap(bag);
        stage.Tap(shop);
        Assert.Equal((false, true), (bag.Selected, shop.Selected));
        tab.SelectedPage = "bag";
        Assert.Equal((true, false), (bag.Selected, shop.Selected));
        stage.Tap(bag); // the open tab closes

        Assert.Equal(["bag", "shop", "bag", "battle"], pages);
    }

    [Fact]
    public void A_scrolled_screen_is_forgotten_when_it_ends()
    {
        using var stage = new UIStage("""<component name="Page" size="500 500" scroll="vertical"><graph size="10 2000" /></component>""");
        var page = ScrollAndEnd(stage);
        GC.Collect();
        Assert.False(page.IsAlive);
    }

    [Fact]
    public void A_strip_scrolls_sideways_within_a_page_that_scrolls_down()
    {
        using var stage = new UIStage("""
            <button name="Cell" size="200 200" />
            <component name="Page" size="500 500" scroll="vertical"><list name="strip" size="500 200" item="Cell" layout="row" scroll="horizontal" /><graph at="0 0" size="10 2000" /></component>
            """);
        var page = stage.Show<UIComponent>("Page");
        var strip = page.GetChild<UIList>("strip")!;
        var clicks = 0;
        strip.ItemCount = 10;
        strip.ItemClicked.Add(() => clicks++);

        stage.Press(new Vector2(400, 100));
        stage.Move(new Vector2(300, 110));
        stage.Move(new Vector2(200, 110));
        stage.Release();
        stage.Seconds(1);
        Assert.True(strip.Scroll!.PosX >= 190, $"{strip.Scroll.PosX}");
        Assert.Equal(0, page.Scroll!.PosY);

        stage.Press(new Vector2(100, 150));
        stage.Move(new Vector2(100, 50));
        stage.Release();
        Assert.True(page.Scroll.PosY > 50);
        Assert.Equal(0, clicks);
        stage.Seconds(1.5);
        page.Scroll.PosY = 0;
        stage.Tap(100, 20);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Only_the_rows_in_view_exist_and_they_are_used_again()
    {
        using var stage = new UIStage("<button name='Row' size='300 100' /><component name='A'><list name='list' size='300 500' item='Row' gap='10' scroll='vertical' /></component>");
        var list = stage.Show<UIComponent>("A").GetChild<UIList>("list")!;
        var filled = new List<int>();
        var used = new HashSet<UIObject>();
        list.MakeVirtual();
        list.RenderItem = (index, item) =>
        {
            used.Add(item);
            filled.Add(index);
            item.Text = $"{index}";
        };
        list.ItemCount = 3000;
        stage.Frames();
        Assert.InRange(list.ChildCount, 5, 8);
        filled.Clear();
        list.Scroll!.SetPos(0, 110);
        stage.Frames();
        Assert.True(filled.Count <= 1, string.Join(',', filled));
        list.ScrollToItem(2999);
        list.LayoutNow();

        Assert.Null(list.GetItem(0));
        Assert.Equal(2999 * 110, list.GetItem(2999)!.Y);
        Assert.InRange(used.Count, 5, 10);
        list.ItemCount = 1;
        stage.Frames();
        Assert.Equal((1, 0f), (list.ChildCount, list.Scroll.PosY));
    }

    [Fact]
    public void A_list_that_was_empty_for_a_moment_stays_where_it_was()
    {
        using var stage = new UIStage("<button name='Row' size='300 100' /><component name='A'><list name='list' size='300 500' item='Row' scroll='vertical' /></component>");
        var list = stage.Show<UIComponent>("A").GetChild<UIList>("list")!;
        list.ItemCount = 20;
        list.Scroll!.PosY = 700;

        list.ItemCount = 0;
        list.ItemCount = 20;
        stage.Frames();
        Assert.Equal(700, list.Scroll.PosY);
        list.ItemCount = 6;
        stage.Frames();

        Assert.Equal(100, list.Scroll.PosY);
    }

    [Fact]
    public void A_grid_within_a_page_grows_with_its_items_and_what_lies_below_moves_down()
    {
        using var stage = new UIStage("""
            <button name="Cell" size="90 90" />
            <component name="Page" size="300 400" scroll="vertical">
              <list name="grid" width="300" height="10" item="Cell" layout="wrap-rows" gap="10" /><text name="note" top="grid.bottom 20" font-size="50" line="60" text="一" />
            </component>
            """);
        var page = stage.Show<UIComponent>("Page");
        var grid = page.GetChild<UIList>("grid")!;

        grid.ItemCount = 14;
        grid.ResizeToFit();

        Assert.Equal((490f, 510f, 570f), (grid.Height, page.GetChild("note")!.Y, page.Scroll!.ContentHeight));
        page.Scroll.ScrollTo(page.GetChild("note")!);
        Assert.Equal(170, page.Scroll.PosY);
        page.Scroll.ScrollTo(grid.GetChildAt(3), atStart: true);
        Assert.Equal(100, page.Scroll.PosY);
    }

    [Theory]
    [InlineData(Selection.Single, "1", "3")]
    [InlineData(Selection.Multiple, "1", "1,3")]
    public void A_list_knows_what_is_chosen(Selection selection, string afterFirst, string afterSecond)
    {
        using var stage = new UIStage("<button name='Cell' size='90 90' mode='check' /><component name='A' size='900 90'><list name='list' fill='0' item='Cell' layout='row' /></component>");
        var list = stage.Show<UIComponent>("A").GetChild<UIList>("list")!;
        list.Selection = selection;
        list.ItemCount = 5;
        var seen = new List<string>();
        list.ItemClicked.Add(() => seen.Add(string.Join(',', Enumerable.Range(0, 5).Where(i => ((Button)list.GetChildAt(i)).Selected))));
        stage.Frames();

        stage.Tap(list.GetChildAt(1));
        stage.Tap(list.GetChildAt(3));

        Assert.Equal([afterFirst, afterSecond], seen);
    }

    [Fact]
    public void Hiding_a_window_that_still_loads_cancels_it()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var (slow, window) = (new SlowSource(), new TestWindow("A") { Modal = true });
        window.AddSource(slow);
        window.Show();
        Assert.Same(stage.Root.ModalLayer, stage.Root.GetChildAt(0));

        window.HideImmediately();
        slow.Finish();
        Assert.Equal((1, "hide"), (slow.Cancelled, Assert.Single(window.Steps)));

        slow.loaded = false;
        window.Show();
        slow.Finish();
        Assert.Equal(["hide", "init", "shown"], window.Steps);
    }

    [Fact]
    public void A_long_press_fires_again_and_again_and_the_click_comes_last()
    {
        using var stage = new UIStage("<button name='A' size='200 200' />");
        var button = stage.Show<Button>("A");
        var heard = new List<string>();
        using var press = new LongPressGesture(button) { Trigger = 0.5f, Interval = 0.1f };
        press.Fired.Add(() => heard.Add("fired"));
        press.Ended.Add(() => heard.Add("ended"));
        button.Clicked.Add(() => heard.Add("click"));

        stage.Press(new Vector2(100));
        stage.Seconds(0.65);
        stage.Release();

        Assert.Equal(["fired", "fired", "ended", "click"], heard);
    }

    [Fact]
    public void Rows_leave_touches_to_what_stands_in_them()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 100"><row left="0" top="0"><button name="first" size="100 100" /><button name="second" size="100 100" /></row></component>
            """);
        var component = stage.Show<UIComponent>("A");
        var clicks = 0;
        component.GetChild("second")!.Clicked.Add(() => clicks++);

        stage.Tap(150, 50);

        Assert.Equal(1, clicks);
    }

    [Fact]
    public void An_invisible_or_clear_thing_is_touched_as_it_should()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 400" opaque="false">
              <graph name="tap" size="100 100" at="0 0" color="clear" /><graph name="holder" size="100 100" at="100 0" />
              <graph name="round" size="100 100" at="200 0" shape="ellipse" color="ink" /><graph name="hidden" size="100 100" at="300 0" color="ink" visible="false" />
              <graph name="outline" size="100 100" at="0 100" line="8 ink" />
            </component>
            """);
        var layer = stage.Show<UIComponent>("A");

        Assert.Equal("tap", Hit(50, 50));
        Assert.Equal("root", Hit(150, 50));
        Assert.Equal("round", Hit(250, 50));
        Assert.Equal("root", Hit(203, 3));
        Assert.Equal("root", Hit(350, 50));
        Assert.Equal("root", Hit(50, 150));
        layer.Alpha = 0;
        Assert.Equal("tap", Hit(50, 50));

        string Hit(float x, float y)
        {
            var name = "";
            void Note(EventContext touch) => name = touch.Target!.Name;
            stage.Root.TouchBegan.Set(Note);
            stage.Tap(x, y);
            return name;
        }
    }

    [Fact]
    public void Code_names_the_end_of_a_flight_before_each_play()
    {
        using var stage = new UIStage("""
            <component name="A" size="400 400"><graph name="coin" at="50 50" size="10 10" />
              <transition name="fly"><tween of="coin" for="0.5" position="0 0 &gt; 10 10" end-label="end" /><set of="coin" at="0.5" alpha="0.5" label="landed" /></transition>
              <transition name="hop"><tween of="coin" for="0.1" move="0 0 &gt; 0 -40" /><tween of="coin" at="0.1" for="0.1" move="0 0" /></transition>
            </component>
            """);
        var component = stage.Show<UIComponent>("A");
        var (coin, fly) = (component.GetChild("coin")!, component.GetTransition("fly")!);
        var landed = 0;
        fly.SetHook("landed", () => landed++);
        fly.SetValue("end", 300, 200);

        fly.Play();
        Assert.Equal(Vector2.Zero, coin.Position);
        stage.Seconds(0.6);
        Assert.Equal((new Vector2(300, 200), 0.5f, 1), (coin.Position, coin.Alpha, landed));

        component.GetTransition("hop")!.Play();
        stage.Seconds(0.1);
        Assert.InRange(coin.Y, 160, 170);
        stage.Seconds(0.2);
        Assert.Equal(new Vector2(300, 200), coin.Position);
    }

    [Fact]
    public void A_timer_can_be_removed_and_added_while_timers_run()
    {
        using var stage = new UIStage();
        var heard = new List<string>();
        void Second() => heard.Add("second");
        void Later() => heard.Add("later");
        void First()
        {
            heard.Add("first");
            UITimers.Remove(Second);
            UITimers.NextFrame(Later);
        }

        UITimers.NextFrame(First);
        UITimers.AddFrame(Second);
        stage.Frames();
        Assert.Equal(["first"], heard);
        stage.Frames();
        Assert.Equal(["first", "later"], heard);

        void Tick() => heard.Add("tick");
        heard.Clear();
        UITimers.Add(1, 0, Tick);
        stage.Frames(1, seconds: 5.5);
        Assert.Equal(["tick"], heard);
    }

    [Fact]
    public void A_drop_down_tells_what_the_player_chose()
    {
        using var stage = new UIStage("""
            <button name="Row" size="200 60"><text name="title" /></button>
            <component name="Popup"><list name="list" item="Row" width="200" /></component>
            <combo name="Language" size="200 60" popup="Popup"><text name="title" /></combo>
            """);
        var choice = stage.Show<ComboBox>("Language", 100, 100);
        choice.Items = ["繁體", "English"];
        choice.Values = ["tw", "en"];
        var changes = 0;
        choice.Changed.Add(() => changes++);
        choice.SelectedIndex = 0;

        stage.Tap(choice);
        stage.Tap(choice.List!.GetChild("en")!);
        Assert.Equal(("en", "English", 1), (choice.Value, choice.Text, changes));
        Assert.False(choice.List.OnRoot);
        stage.Tap(choice);
        Assert.True(choice.List.OnRoot);
        stage.Tap(1000, 1000);

        Assert.False(choice.List.OnRoot);
        Assert.Equal(1, changes);
    }

    [Fact]
    public void A_snapshot_shows_what_is_covered()
    {
        using var stage = new UIStage("<component name='A' size='20 10'><graph fill='0' color='seal' /></component>");
        var card = UIStage.Make<UIComponent>("A");
        card.Alpha = 0.1f; // its own opacity is the screen's business
        Picture? picture = null;

        UISnapshot.Take(card, taken => picture = taken);
        stage.Frames(2);

        Assert.Equal(new Vector2(20, 10), picture!.Size);
        Assert.Equal(Color.Parse("#C8321F"), picture.Texture!.GetPixel(19, 9));
    }

    private sealed class SlowSource : IPackageSource
    {
        private Action? whenLoaded;

        public int Cancelled { get; private set; }

        public string fileName { get; set; } = "";

        public bool loaded { get; set; }

        public void Load(Action callback) => whenLoaded = callback;

        public void Cancel() => Cancelled++;

        public void Finish()
        {
            loaded = true;
            whenLoaded?.Invoke();
        }
    }

    /// <summary>A method of its own, so that no local variable of the test keeps the page.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference ScrollAndEnd(UIStage stage)
    {
        var page = stage.Show<UIComponent>("Page");
        stage.Press(new Vector2(100, 300));
        stage.Move(new Vector2(100, 100));
        stage.Release();
        Assert.True(page.Scroll!.PosY > 0);
        page.Dispose();
        stage.Frames();
        return new WeakReference(page);
    }
}
