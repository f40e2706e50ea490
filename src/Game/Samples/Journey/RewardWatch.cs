using EducationUI;
using Engine.Window;

namespace Game.Samples;

/// <summary>
/// Finds the screens that give a reward without showing it, whoever plays: a script, random taps or the automatic player.
/// </summary>
public sealed class RewardWatch
{
    /// <summary>Seconds of free screen after which no receipt may be open, and no amount hidden.</summary>
    private const int Limit = 10;

    /// <summary>A page that was open for longer had its time to show the reward.</summary>
    private const double ShortVisit = 4;

    /// <summary>Whether the player leaves a page as soon as it has given something, before it can show it.</summary>
    public static bool LeavesEarly { get; set; }

    private readonly Dictionary<Receipt, Visit> given = [];
    private readonly SortedDictionary<string, int> findings = new(StringComparer.Ordinal);
    private readonly Dictionary<int, (double Amount, int Seconds)> hidden = [];
    private EducationNode? main;

    /// <summary>Watches the main screen, also after it was loaded anew.</summary>
    public static RewardWatch Begin()
    {
        var watch = new RewardWatch();
        UITimers.AddFrame(watch.Look);
        return watch;
    }

    /// <summary>Writes a row for each finding, with how often it occurred.</summary>
    public void Report(TextWriter output)
    {
        foreach (var (finding, times) in findings)
            output.WriteLine($"reward: {finding}{(times > 1 ? $" (x{times})" : "")}");
    }

    private void Look()
    {
        if (!SamplePlayer.IsOnMainScreen || EducationNode.Instance is not { } current)
            return;

        if (main != current)
        {
            main = current;
            given.Clear();
            current.Scope.Listen(current.mainData, it => it.ReceiptLeft += OnLeft);
            current.Scope.EverySecond(LookForHidden);
        }

        foreach (var settled in given.Keys.Except(current.mainData.OpenReceipts).ToArray())
            given.Remove(settled);
        var isNew = false;
        foreach (var receipt in current.mainData.OpenReceipts)
            isNew |= given.TryAdd(receipt, new Visit(UIRoot.Instance.TopWindow, current.uiNode.eduTab));
        foreach (var visit in given.Values)
            visit.Go(current);
        if (!isNew || !LeavesEarly || UIRoot.Instance.TopWindow is null or RewardWindow)
            return;

        Input.Add(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });
        Input.Add(new InputEvent(InputKind.KeyUp) { Key = Key.Escape });
    }

    private void OnLeft(Receipt receipt)
    {
        if (!given.Remove(receipt, out var at))
            return;

        Note($"{at.Place} {(at.Seconds > ShortVisit ? "never" : "closed before it")} {(receipt.IsTold ? "counted" : "showed")} "
            + $"{receipt.Reward.toCacheData().Key} of {receipt.Channel ?? "the last time"}");
    }

    private void LookForHidden()
    {
        if (!PopupManager.Instance.PlayerHasTime)
            return;

        foreach (var one in ResourceDataHandler.Instance.dataRoot!.dataList)
        {
            var (amount, seconds) = hidden.GetValueOrDefault(one.id);
            seconds = one.tempCount != 0 && one.tempCount == amount ? seconds + 1 : 0;
            hidden[one.id] = (one.tempCount, seconds);
            if (seconds == Limit)
                Log.Error($"{amount} of the resource {one.id} can't be spent; the player is at {main!.uiNode.eduTab}");
        }

        foreach (var receipt in main!.mainData.OpenReceipts.Where(static one => one.Waited == Limit))
            Log.Error($"nobody has shown {receipt.Reward.toCacheData()} of {receipt.Channel}");
    }

    private void Note(string finding) => findings[finding] = findings.GetValueOrDefault(finding) + 1;

    /// <summary>How long the page that gave a reward was still open. Its receipt may stay for longer, but a closed window must not.</summary>
    private sealed class Visit(Window? window, EduTab tab)
    {
        private Window? window = window;
        private bool isOver;

        public string Place { get; } = window?.GetType().Name ?? $"the tab {tab}";

        public double Seconds { get; private set; }

        public void Go(EducationNode main)
        {
            if (isOver)
                return;

            isOver = window == null ? main.uiNode.eduTab != tab : !window.IsShowing;
            if (isOver)
                window = null;
            else
                Seconds += UITimers.Delta;
        }
    }
}
