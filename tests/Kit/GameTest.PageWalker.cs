using System.Text.RegularExpressions;
using EducationUI;

namespace TestKit;

// A player who tries out everything.
public abstract partial class GameTest
{
    /// <summary>
    /// Presses each kind of button of a page and of the windows that open: the first that has it, then the last. A file for each page tells what it
    /// says, what the player notices of each button, and what the page says afterwards.
    /// </summary>
    /// <param name="folder">Of the files, within <c>tests</c>.</param>
    /// <param name="enters">Whether he also tries out this window. At others he only looks.</param>
    protected partial class PageWalker(string folder, Func<Window, bool> enters)
    {
        private const int Tries = 12, ShownChanges = 3, ShownLetters = 50;

        /// <summary>Explains the rules, which the previews read.</summary>
        private const string Rules = "infoBtn";

        /// <summary>Buttons that lead away from the page, or into a fight.</summary>
        private static readonly string[] Ways = ["closeButton", "closeBtn", "enterBtn", "goBtn", "moveBtn"];

        private readonly Dictionary<string, HashSet<string>> pressed = [], said = [];

        private int KnownButtons => pressed.Values.Sum(static buttons => buttons.Count);

        /// <summary>The tab that he is exploring.</summary>
        private EduTab home;

        /// <summary>Whether the server refuses what he does.</summary>
        private bool isRefused;

        /// <summary>False if other texts tell what the pages say.</summary>
        public bool Reads { get; init; } = true;

        internal PageBook Book { get; } = new(folder);

        /// <summary>What the view says, with dots for times and for what is different on each machine.</summary>
        public static List<string> Read(UIComponent view) => Reading.Of(view).ConvertAll(Lasting);

        /// <param name="open">Shows the page, whatever is on the screen. A button may lead away from it.</param>
        /// <returns>Whether it has a button that he didn't know.</returns>
        public bool TryOut(string page, Func<UIComponent> open)
        {
            for (var (visit, known) = (0, KnownButtons); visit < Tries; visit++)
            {
                var view = open();
                home = Main.uiNode.eduTab;
                if (PressAll(page, "", Top, view))
                    return KnownButtons > known;
            }

            Assert.Fail($"{page} has ever more buttons.");
            return true;
        }

        /// <summary>Before each button, so that what he draws doesn't depend on those before.</summary>
        protected virtual void ThrowDiceAnew() => RandomSync._randomSharedInstance = new Random(7);

        /// <summary>What the button did that no window tells.</summary>
        protected virtual IEnumerable<string> Deeds() => [];

        /// <summary>The first call to the server by the last button.</summary>
        protected virtual HttpRequest? Called => null;

        /// <summary>Presses a button while the server refuses this call.</summary>
        protected virtual string Refuse(HttpRequest call, Func<string> press) => press();

        /// <summary>What he types into an empty field.</summary>
        protected virtual string WordFor(string page) => "久仰";

        /// <param name="part">Empty, or the question that the page asks.</param>
        /// <param name="window">Null for a tab.</param>
        /// <returns>Whether he has pressed all. False if the page closed before.</returns>
        private bool PressAll(string page, string part, Window? window, UIComponent view)
        {
            var name = $"{page} {part}";
            if (!pressed.TryGetValue(name, out var done))
            {
                pressed[name] = done = [];
                Look(page, $"{part} says", view);
            }

            while (IsBackOn(window) && view.IsInView)
            {
                var first = ButtonsOf(view).Where(button => !done.Contains(KindOf(button))).MinBy(TurnOf);
                if ((first == null || TurnOf(first) > 0) && ScrollsOn(view))
                    continue;
                if (first == null || TurnOf(first) > 0)
                    Look(page, $"{part} says afterwards", view);
                if (first == null)
                    return true;

                var kind = KindOf(first);
                done.Add(kind);
                var effect = Press(page, kind, first, window, view, out var call);
                Note(kind, effect);
                if (first is Button { Mode: ButtonMode.Radio } tab)
                {
                    if (view.IsInView)
                        Look(page, $"{part} {tab.Text} says", view);
                    continue;
                }

                if (call != null && LastOf(kind) is { } refused)
                {
                    isRefused = true;
                    Note($"{kind}, refused", Refuse(call, () => Press(page, kind, refused, window, view, out _)));
                    isRefused = false;
                }

                if (LastOf(kind) is { } last && Press(page, kind, last, window, view, out _) is var then && then != effect)
                    Note($"{kind}, again", then);
            }

            return false;

            void Note(string button, string what) => Book[page].Note($"{part} does".Trim(), [$"{button}: {what}"]);

            UIObject? LastOf(string kind) =>
                IsBackOn(window) && view.IsInView ? ButtonsOf(view).LastOrDefault(button => KindOf(button) == kind) : null;
        }

        /// <summary>Notes the lines that the page hasn't said before.</summary>
        private void Look(string page, string heading, UIComponent view)
        {
            if (!Reads)
                return;

            var known = said.TryGetValue(page, out var lines) ? lines : said[page] = [];
            var now = Read(view);
            if (now.Where(line => !known.Contains(line)).ToList() is { Count: > 0 } news)
                Book[page].Note(heading.Trim(), news);
            known.UnionWith(now);
        }

        /// <summary>Presses a button until he has seen all of the window that it opens.</summary>
        /// <param name="call">What <see cref="Called"/> had.</param>
        /// <returns>What he noticed the first time.</returns>
        private string Press(string page, string kind, UIObject button, Window? window, UIComponent view, out HttpRequest? call)
        {
            var (isWhole, effect) = (false, "");
            call = null;
            for (var again = 0; again < Tries && !isWhole && IsBackOn(window) && button.IsInView; again++)
            {
                FillFields(page, view);
                var (before, owned) = (Read(view).ConvertAll(Plain), Owned());
                ForgetToast();
                Device.Clipboard = "";
                ThrowDiceAnew();
                Tap(button);
                Play(1, framesPerSecond: 30);
                while (Top is TeaBreakWindow)
                    Play(1, framesPerSecond: 10);
                for (var wait = 0; wait < Tries && (Top ?? (UIObject?)EducationNode.Instance) is { Touchable: false }; wait++)
                    Play(1, framesPerSecond: 20); // a draw or a chest takes its time
                if (isRefused)
                    TakeErrors(); // some refusals are logged
                FailIfAny();
                var opened = Top == window ? null : Top;
                if (again == 0)
                {
                    call = Called;
                    effect = string.Join("; ", Effects(button, opened, owned,
                        opened != null || !view.IsInView ? [] : Ledger.News(before, Read(view).ConvertAll(Plain))));
                }

                isWhole = isRefused || button.Name == Rules || opened is not { Content: { } content } || window is { IsInView: false } || !enters(opened)
                    || (opened is SimpleAlertWindow or BattleAlertWindow
                        ? PressAll(page, $"{kind} asks and", opened, content)
                        : PressAll(opened.GetType().Name, "", opened, content));
            }

            return effect;
        }

        private IEnumerable<string> Effects(UIObject button, Window? opened, Dictionary<int, double> owned, IEnumerable<string> news)
        {
            if (button is Button { Mode: ButtonMode.Check } check)
                yield return check.Selected ? "on" : "off";
            if (opened != null)
                yield return $"{opened.GetType().Name} {string.Join(' ', Read(opened).Select(Plain).Where(static text => text.Length > 1).Take(2).Select(Short))}";
            if ((Told ?? Explained) is { } told)
                yield return $"'{Short(Plain(told))}'";
            if (Device.Clipboard != "")
                yield return $"copies '{Short(Plain(Device.Clipboard))}'";
            foreach (var deed in Deeds())
                yield return Plain(deed);
            foreach (var (id, count) in Owned().Where(one => one.Value != owned.GetValueOrDefault(one.Key)))
                yield return $"{Resource.getResourceName(id)} {count - owned.GetValueOrDefault(id):+0.##;-0.##}";
            foreach (var text in news.Where(static text => text.Trim('\'', ' ') != "").Take(ShownChanges))
                yield return Short(text);
        }

        private static Dictionary<int, double> Owned() => ResourceDataHandler.Instance.dataRoot!.dataList.ToDictionary(static one => one.id, static one => one.count);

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

        private void FillFields(string page, UIComponent view)
        {
            foreach (var field in UIRoot.VisibleIn(view).OfType<TextInput>().Where(static field => field.Text == "" && IsMeantForTaps(field)).ToList())
            {
                Tap(field);
                Type(WordFor(page));
            }
        }

        /// <summary>First what lies on the page, then its tabs, at last what he can't take back.</summary>
        private static int TurnOf(UIObject button) =>
            button.Name is "quitBtn" or "updateAdminBtn" or "createClanBtn" ? 2 : button is Button { Mode: not ButtonMode.Plain } ? 1 : 0;

        private static IEnumerable<UIObject> ButtonsOf(UIComponent view) => UIRoot.VisibleIn(view).Where(static thing =>
            (thing is Button || thing.Clicked.HasHandlers) && thing is { Greyed: false } and not (EduTabButton or TextField)
            && !Ways.Contains(thing.Name) && IsMeantForTaps(thing));

        /// <summary>Each tab and each of the store's goods is a kind of its own.</summary>
        private static string KindOf(UIObject button)
        {
            var kind = button.Name == "" ? button.GetType().Name : $"{button.Parent!.GetType().Name}.{button.Name.TrimEnd([.. "0123456789"])}";
            return button is Button { Mode: ButtonMode.Radio } tab ? $"{kind} {tab.Text}"
                : (button as StoreUI.BaseStoreItemNode ?? button.Parent as StoreUI.BaseStoreItemNode) is { itemData.name: { Length: > 0 } good }
                    ? button is StoreUI.BaseStoreItemNode || button.Name == "btn" ? good : $"{good}, {button.Name}"
                : kind;
        }

        /// <summary>The text without pictures and colours.</summary>
        private static string Plain(string line) => Marks().Replace(Lasting(line), "").Trim();

        private static string Lasting(string line) => Changing().Replace(line.Replace(Folders.PersistentPath, "(his folder)"), "..");

        private static string Short(string text) => text.Length > ShownLetters ? text[..ShownLetters] : text;

        [GeneratedRegex(@"<[^>]*>|\{\w+=[^}]*\}|\[/?color[^]]*\]|[\r\n⏎""]| (?= )")]
        private static partial Regex Marks();

        [GeneratedRegex(@"裝置：.*|\d{9,}|(\d+[天小時分鐘秒]+){2,}|\d+分鐘\.\.秒|\d+[天小時分鐘秒]+前|\d{4}-\d\d-\d\d \d\d:\d\d|\d+:\d\d(:\S\S)?")]
        private static partial Regex Changing();
    }
}
