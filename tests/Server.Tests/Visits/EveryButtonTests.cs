using System.Reflection;
using System.Text.RegularExpressions;
using EducationUI;
using Google.Protobuf;
using StoreUI;

namespace Server.Tests;

/// <summary>
/// The late player among others: in a clan, with friends, and with people who ask him for something. He presses each kind of button in all windows
/// that the main screen, the tour, the sect and the store lead to: in the first row that has it, then in the last. Each must do what it did before:
/// open or say something, call the server, cost and give, change the page.
/// </summary>
[BeginsFirst]
public sealed partial class EveryButtonTests : PageVisitTest
{
    private const int Tries = 12;

    /// <summary>Windows at which he only looks: those of events, modes and growth have tests of their own.</summary>
    private static readonly string[] Others = ["Game.Events", "Game.Modes", "Game.Meta"];

    /// <summary>The calls that change something, but for the uploads that come by themselves.</summary>
    private static readonly HashSet<string> Deeds = [.. typeof(CallTableTests).Assembly.GetTypes().SelectMany(static type => type.GetMethods())
        .SelectMany(static method => method.GetCustomAttributes<CallAttribute>()).Select(static row => row.Path).Except(["pack/update"])];

    private readonly Ledger ledger = new("Server.Tests/Visits/buttons.txt");
    private readonly Dictionary<string, HashSet<string>> pressed = [];
    private readonly List<(HttpRequest Call, string Text)> calls = [];
    private readonly Dictionary<int, double> changes = [];
    private readonly Dictionary<string, string> names = [];

    /// <summary>What he types into the fields of a window.</summary>
    private readonly Dictionary<string, string> words = [];

    private readonly GameTables tables = GameTables.Load();

    /// <summary>The tab that he is exploring.</summary>
    private EduTab home;

    /// <summary>Whether the server refuses what he does.</summary>
    private bool isRefused;

    [Fact]
    public void Every_button_does_what_it_says() => Visit(() =>
    {
        ThrowDiceAnew();
        StartServer(tables);
        HttpConfig.UseServer(World.Running.Address);
        Assert.True(SampleVisit.BringOthers(key => Directory.CreateDirectory(Path.Join(Folder, key)).FullName, FirstDay, TimeZoneInfo.Utc));
        SetDate(FirstDay);
        LaunchAs(SamplePlayer.Late);
        Give("gem", 200_000);
        Give("honor", 20_000);
        BringAskers();
        ListenToAll();
        Main.increasePauseCount(); // the fight's gains would mix with those of the buttons
        ReadMain("the main screen at first");
        foreach (var tab in (EduTab[])[EduTab.None, EduTab.Tour, EduTab.Talent, EduTab.Store])
        {
            home = tab;
            var isWhole = false;
            for (var visit = 0; visit < Tries && !isWhole; visit++)
            {
                Assert.True(IsBackOn(null), $"{Top} never closes.");
                isWhole = PressAll(tab == EduTab.None ? "the main screen" : $"{tab}", null, tab == EduTab.None ? Main.uiNode : Main.uiNode.contentNode);
            }

            Assert.True(isWhole, $"{tab} has ever more buttons.");
        }

        home = EduTab.None;
        ReadMain("the main screen at last");
        ThrowDiceAnew();
        ComeBack(TimeSpan.FromDays(1));
        ReadBehind<MailWindow>("mailBtn");
        home = EduTab.Store;
        ReadBehind<StoreRefreshConfirmWindow>("refreshBtn");
        IsBackOn(null);
        foreach (var tab in UIRoot.VisibleIn(Main.uiNode.contentNode).OfType<StoreTabBtn>().Select(static tab => tab.Text).ToList())
        {
            Tap(UIRoot.VisibleIn(Main.uiNode.contentNode).OfType<StoreTabBtn>().First(button => button.Text == tab));
            Play(1);
            var page = string.Join(' ', Reading.Of(Main.uiNode.contentNode).Select(Plain));
            ledger.Note($"a day later in the store: {tab}", Stock().Matches(page).Select(static match => match.Value));
        }

        ledger.Compare();
    });

    /// <summary>So that what he draws doesn't depend on what he has pressed before.</summary>
    private void ThrowDiceAnew() => (RandomSync._randomSharedInstance, tables.Chests!.Chance) = (new Random(7), new Random(7));

    private void ReadMain(string heading)
    {
        Assert.True(IsBackOn(null), $"{Top} never closes.");
        ledger.Note(heading, Reading.Of(Main.uiNode).Select(Plain).Where(static line => line.Any(static letter => letter > 'z'))); // not his money
    }

    /// <summary>Notes what the window of a button says on the next day, after those that greet him.</summary>
    private void ReadBehind<T>(string button)
    {
        for (var tries = 0; Top is not T; tries++)
        {
            Assert.True(tries < Tries && IsBackOn(null), $"{button} doesn't lead to its window, but to {Top}.");
            Tap(button);
            Play(1);
        }

        ledger.Note($"a day later behind {button}", Reading.Of(Top!).Select(Plain).Where(static line => line.Any(static letter => letter > 'z')));
    }

    private void BringAskers()
    {
        foreach (var i in Enumerable.Range(1, 4))
        {
            var applicant = new ClanCaller(World);
            applicant.Save([("player", $$"""{"showName":"香客{{i}}","avId":{{i}}}""")]);
            Assert.Equal(0, applicant.Apply(Hub.clanData.clanId));
            var friend = new FriendCaller(World, $"過客{i}");
            Assert.Equal(0, friend.Ask(Account.userId!));
            (names[applicant.Id], names[friend.Id]) = ($"香客{i}", $"過客{i}");
            Play(2, framesPerSecond: 10); // their times give them their order
        }

        foreach (var member in Hub.clanData.mems.Values)
            names[member.UserId] = member.Name;
        var stranger = new FriendCaller(World, "生人");
        names[stranger.Id] = "生人";
        words["Friend"] = $"{AtServer("SELECT number FROM users WHERE id = ?1", stranger.Id)}";
        words["Clan"] = $"{new ClanCaller(World).Found("隔壁山頭")}";
    }

    private void ListenToAll()
    {
        foreach (var request in typeof(HttpUtils).GetProperties().Select(static property => property.GetValue(Http)).OfType<HttpRequest>())
        {
            if (Deeds.Contains(request.path))
                request.packDataEvent += call => calls.Add((call, $"{call.path}{Contents(call.requestParam.body)}"));
        }

        Hub.changeResourceDetailEvent += (id, before, now) => changes[id] = changes.GetValueOrDefault(id) + now - before;
    }

    private string Contents(IMessage body)
    {
        var fields = string.Concat(body.Descriptor.Fields.InDeclarationOrder().Where(static field => field.Name != "baseinfo")
            .Select(field => $" {field.Name}={field.Accessor.GetValue(body)}"));
        return names.Aggregate(fields, static (text, name) => text.Replace(name.Key, name.Value));
    }

    /// <returns>Whether he has pressed all. False if the page closed before.</returns>
    private bool PressAll(string place, Window? window, UIComponent view)
    {
        var name = window is null or SimpleAlertWindow or StorePurchaseWindow ? place : window.GetType().Name;
        var done = pressed.TryGetValue(name, out var known) ? known : pressed[name] = [];
        while (IsBackOn(window) && view.IsInView)
        {
            var first = ButtonsOf(view).Where(button => !done.Contains(KindOf(button))).MinBy(TurnOf);
            if ((first == null || TurnOf(first) > 0) && ScrollsOn(view))
                continue;
            if (first == null)
                return true;

            var kind = KindOf(first);
            done.Add(kind);
            var effect = Press(name, kind, first, window, view, out var call);
            ledger.Note(name, [$"{kind}: {effect}"]);
            if (call != null && LastOf(kind) is { } refused)
            {
                using var line = LineFor(call, Fault.Refuse);
                isRefused = true;
                ledger.Note(name, [$"{kind}, refused: {Press(name, kind, refused, window, view, out _)}"]);
                isRefused = false;
                call.initialize(); // with the server's own address
            }

            if (first is not Button { Mode: ButtonMode.Radio } && LastOf(kind) is { } last && Press(name, kind, last, window, view, out _) is var then && then != effect)
                ledger.Note(name, [$"{kind}, then: {then}"]);
        }

        return false;

        UIObject? LastOf(string kind) =>
            IsBackOn(window) && view.IsInView ? ButtonsOf(view).LastOrDefault(button => KindOf(button) == kind) : null;
    }

    /// <summary>Presses a button until he has seen all of the window that it opens.</summary>
    /// <param name="call">The first call that it sent.</param>
    /// <returns>What it did the first time.</returns>
    private string Press(string place, string kind, UIObject button, Window? window, UIComponent view, out HttpRequest? call)
    {
        var (isWhole, effect) = (false, "");
        call = null;
        for (var again = 0; again < Tries && !isWhole && IsBackOn(window) && button.IsInView; again++)
        {
            FillFields(place, view);
            var before = Reading.Of(view).ConvertAll(Plain);
            calls.Clear();
            changes.Clear();
            ForgetToast();
            Device.Clipboard = "";
            ThrowDiceAnew();
            Tap(button);
            Play(1, framesPerSecond: 30);
            while (Top is TeaBreakWindow)
                Play(1, framesPerSecond: 10);
            if (isRefused)
                TakeErrors(); // some refusals are logged
            FailIfAny();
            var opened = Top == window ? null : Top;
            if (again == 0)
            {
                call = calls.FirstOrDefault().Call;
                effect = (button is Button { Mode: ButtonMode.Check } check ? check.Selected ? "on; " : "off; " : "")
                    + string.Join("; ", Effects(opened, opened != null || !view.IsInView ? [] : Ledger.News(before, Reading.Of(view).ConvertAll(Plain))));
            }

            isWhole = isRefused || opened is null or RewardWindow || opened.Content is not { } content || window is { IsInView: false }
                || (Others.Contains(opened.GetType().Namespace) && opened is not (SettingWindow or AccountDeleteWindow))
                || PressAll($"{place}, {kind}", opened, content);
        }

        return effect;
    }

    private IEnumerable<string> Effects(Window? opened, IEnumerable<string> news)
    {
        if (opened != null)
            yield return $"{opened.GetType().Name} {string.Join(' ', Reading.Of(opened).Select(Plain).Where(static text => text.Length > 1).Take(2).Select(Short))}";
        if ((Told ?? Explained) is { } told)
            yield return $"'{Short(Plain(told))}'";
        if (Device.Clipboard != "")
            yield return $"copies '{Short(Plain(Device.Clipboard))}'";
        foreach (var (_, text) in calls.DistinctBy(static call => call.Text.Split('/')[0])) // an order takes several
            yield return Plain(text);
        foreach (var (id, change) in changes.Where(static change => change.Value != 0))
            yield return $"{Resource.getResourceName(id)} {change:+0.##;-0.##}";
        foreach (var text in news.Where(static text => text.Trim('\'', ' ') != "").Take(3))
            yield return Short(text);
    }

    /// <summary>Closes what lies over the window, or over the tab that he is exploring.</summary>
    /// <returns>False if the window has closed.</returns>
    private bool IsBackOn(Window? window)
    {
        if (Main.powerSavingObject is { isShown: true } dark)
            dark.wakeUp();
        var calm = 0;
        for (var tries = 0; tries < 40 && window is not { IsInView: false }; tries++)
        {
            if (Top != window && Top is RewardWindow rewards)
                rewards.CloseBtnEvent();
            else if (Top != window)
                Top!.HideImmediately();
            else if (window == null && Main.uiNode.eduTab != home)
                Tap(Main.uiNode.tabNode.GetChild($"tabBtn{(int)(home == EduTab.None ? Main.uiNode.eduTab : home)}")!);
            else if (window == null && home != EduTab.None && !ButtonsOf(Main.uiNode.contentNode).Any())
            {
                calm = -4; // a chest that opens hides the page, and what it held may come up a little later
                Tap(UIRoot.Instance);
            }
            else if (++calm > 0)
                return true;

            Play(0.5, framesPerSecond: 30);
        }

        return false;
    }

    /// <summary>Turns to the next part of a page that is longer than the screen.</summary>
    private static bool ScrollsOn(UIComponent view)
    {
        foreach (var part in UIRoot.VisibleIn(view).OfType<UIComponent>())
        {
            if (part.Scroll is not { } pane || pane.PosY + pane.ViewHeight > pane.ContentHeight - 1)
                continue;

            pane.SetPos(pane.PosX, pane.PosY + pane.ViewHeight / 2);
            Play(0.2, framesPerSecond: 30);
            return true;
        }

        return false;
    }

    private void FillFields(string place, UIComponent view)
    {
        foreach (var field in UIRoot.VisibleIn(view).OfType<TextInput>().Where(static field => field.Text == "" && IsMeantForTaps(field)).ToList())
        {
            Tap(field);
            Type(words.FirstOrDefault(word => place.Contains(word.Key, StringComparison.Ordinal)).Value ?? "久仰");
        }
    }

    /// <summary>First what lies on the page, then its tabs, at last what he can't take back.</summary>
    private static int TurnOf(UIObject button) => button.Name is "quitBtn" or "updateAdminBtn" or "createClanBtn" ? 2 : button is Button { Mode: not ButtonMode.Plain } ? 1 : 0;

    /// <summary>The tour and the sect have tests of their own, but for friends and clans.</summary>
    private static bool IsOthers(UIObject button) => Top == null && Main.uiNode.eduTab is EduTab.Tour or EduTab.Talent
        && button.Name is not ("friendBtn" or "tabBtn3") && button.Parent is not ClanUI.ClanNode;

    private static IEnumerable<UIObject> ButtonsOf(UIComponent view) => UIRoot.VisibleIn(view).Where(static thing =>
        (thing is Button || thing.Clicked.HasHandlers) && thing is { Greyed: false } and not (EduTabButton or TextField)
        && !Ways.Contains(thing.Name) && IsMeantForTaps(thing) && !IsOthers(thing));

    /// <summary>Each tab and each of the store's goods is a kind of its own.</summary>
    private static string KindOf(UIObject button)
    {
        var kind = button.Name == "" ? button.GetType().Name : $"{button.Parent!.GetType().Name}.{button.Name}";
        return button is Button { Mode: ButtonMode.Radio } tab ? $"{kind} {tab.Text}"
            : (button as BaseStoreItemNode ?? button.Parent as BaseStoreItemNode) is { itemData.name: { Length: > 0 } good }
                ? button is BaseStoreItemNode || button.Name == "btn" ? good : $"{good}, {button.Name}"
            : kind;
    }

    /// <summary>The text without pictures and colours, and with dots for times, numbers of players and what a report says of this machine.</summary>
    private static string Plain(string line) => Marks().Replace(Times().Replace(line, ".."), "").Trim();

    private static string Short(string text) => text.Length > 50 ? text[..50] : text;

    [GeneratedRegex(@"<[^>]*>|\{\w+=[^}]*\}|\[/?color[^]]*\]|[\r\n⏎""]| (?= )")]
    private static partial Regex Marks();

    [GeneratedRegex(@"裝置：.*|\d{9,}|(\d+[天小時分鐘秒]+){2,}|\d+分鐘\.\.秒|\d+[天小時分鐘秒]+前|\d+:\d\d(:\S\S)?")]
    private static partial Regex Times();

    [GeneratedRegex(@"\S+ (x\S+ )?(每日限購|每週限購|剩餘數量)：\d+(/\d+)?")]
    private static partial Regex Stock();
}
