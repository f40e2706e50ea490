namespace Game.Samples;

/// <summary>Which of the things that it sees it taps next.</summary>
public sealed partial class AutoPlayer
{
    /// <summary>
    /// How often it taps one marked element in a visit of its window, and for how many of them a tap counts that turns to another page, or that opens
    /// a window or hits no button.
    /// </summary>
    private const int Patience = 60, PageTap = 30, WindowTap = 20;

    /// <summary>Number of unknown elements that it tries in one visit, after all useful ones.</summary>
    private const int Curiosity = 4;

    /// <summary>Twice the reward for two tickets. With it on, a single ticket can't be used.</summary>
    private const string DoubleReward = "doubleRewardBtn";

    /// <summary>
    /// Marked elements, here and on other tabs, then the main buttons, then the same further down in the lists, then the other tabs. Of marked
    /// events it takes the one that it opened least.
    /// </summary>
    private Touch? TryAll(UIComponent view, Visit visit)
    {
        var marked = Sight.Marked(view)
            .OrderBy(static aim => aim.Target.Name == "forgeBtn") // levels are worth more
            .ThenBy(static aim => aim.Target is not EquipmentUI.StickerSetIconNode) // a look at new cards takes a second
            .ThenBy(static aim => GearHabits.HasPlentyOfIron ? GearHabits.LevelOfPiece(aim) : 0)
            .ThenBy(aim => UIRoot.Instance.TopWindow is HDListWindow ? opened.GetValueOrDefault(aim.Path) : 0).ToList();
        var here = marked.Where(static aim => !aim.IsTab);
        var buttons = Sight.MainButtons(view)
            .OrderBy(aim => aim.Level ?? visit.Tries.GetValueOrDefault(aim.Path) + trials.Weariness(aim));
        if ((Next(Sight.Named(view, GearHabits.BestOfAll), visit, times: 1)
            ?? Next(Sight.ClaimingAll(view), visit, times: 3)
            ?? Next(here, visit, times: WindowTap, areMarked: true)
            ?? Next(marked, visit, times: 1, areMarked: true)
            ?? Next(here, visit, times: Patience, areMarked: true)
            ?? Next(buttons, visit, times: 3)) is { } useful)
            return useful;
        if (Sight.LongList(view) is { } list && visit.Scrolls < 5)
        {
            visit.Scrolls++;
            return Drag(list, 0.35f);
        }

        visit.Scrolls = 0;
        return Next(marked, visit, times: Patience, areMarked: true);
    }

    /// <summary>Scrolls a list down, or up if the distance is negative.</summary>
    /// <param name="way">Half of the distance, as a fraction of the list's height.</param>
    private static Touch Drag(UIComponent list, float way)
    {
        var middle = list.ToScreen(list.Size / 2);
        var reach = new Vector2(0, list.Height * way);
        return new Touch(middle + reach, middle - reach);
    }

    private Touch? Explore(UIComponent view, Visit visit)
    {
        if (trials.IsInside || visit.Finds >= Curiosity)
            return null;

        var place = ((object?)UIRoot.Instance.TopWindow ?? Main).GetType().Name;
        if (Sight.Anything(view).FirstOrDefault(IsUnknown) is not { } find)
            return null;

        visit.Finds++;
        Trace?.Invoke($"{find.Path} (what is this?)");
        return Touch.At(find.Place);

        bool IsUnknown(Aim aim) => !aim.IsEntry && aim.Target.Name != DoubleReward && log.Touched.Add($"{place} {aim.Path}");
    }

    /// <summary>The first target that was not tried often enough during this visit.</summary>
    /// <param name="areMarked">Marked elements are tried although they have led to the till before: they may be free today.</param>
    private Touch? Next(IEnumerable<Aim> aims, Visit visit, int times, bool areMarked = false)
    {
        var place = ((object?)UIRoot.Instance.TopWindow ?? Main).GetType().Name;
        foreach (var aim in aims)
        {
            var tried = visit.Tries.GetValueOrDefault(aim.Path);
            if (tried >= (aim.Level != null ? Patience : times) || GearHabits.IsRash(aim) || (aim.IsEntry && !trials.MayEnter(aim))
                || (!areMarked && log.OnSale.Contains($"{place} {aim.Path}")))
                continue;

            trials.Approach(aim);
            if (aim.IsEntry && UIRoot.Instance.TopWindow is TrialWindow { curTrialData: { } level } trial)
                trials.Begin(trial.trialDataRoot, level);

            visit.Tries[aim.Path] = tried + (aim.IsTab ? PageTap : aim.Target is Button ? 1 : WindowTap);
            latest = (visit, aim.Path);
            Trace?.Invoke(aim.Path);
            return Touch.At(aim.Place) with { IsLong = aim.Level != null };
        }

        return null;
    }

    private Visit VisitOf(object place)
    {
        if (visits.TryGetValue(place, out var known))
            return known;

        // A closed window never comes back, and would keep its elements and pictures in memory.
        foreach (var closed in visits.Keys.OfType<Window>().Where(static window => window.IsDisposed))
            visits.Remove(closed);
        return visits[place] = new Visit();
    }

    private sealed class Visit
    {
        public Dictionary<string, int> Tries { get; } = [];

        public int Scrolls { get; set; }

        public int Rises { get; set; }

        public int Finds { get; set; }
    }
}
