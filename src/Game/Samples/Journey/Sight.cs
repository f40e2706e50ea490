using Engine.Window;

namespace Game.Samples;

/// <summary>An element that answers to a tap.</summary>
/// <param name="Path">Identifies it within its window, also when that is opened again.</param>
internal sealed record Aim(UIObject Target, Vector2 Place, string Path)
{
    /// <summary>Whether it turns to another page.</summary>
    public bool IsTab => Target is Button { Mode: not ButtonMode.Plain };

    /// <summary>Whether it is the entrance of a trial, or begins one again.</summary>
    public bool IsEntry => Target.Name is "enterBtn" or "retryBtn" || IsEventEntry;

    /// <summary>The key of the trial behind this entrance.</summary>
    public string? Trial => (Target.Parent as TrialUI.UserDefineObject.TrialMenuCellNode)?.trialDataRoot?.trialKey;

    /// <summary>Whether its trial pays what the hero grows by.</summary>
    public bool IsToUsefulTrial => Trial is TrialKey.Gold or TrialKey.Iron or TrialKey.Equip;

    /// <summary>Also true for the button that gets more tickets.</summary>
    public bool IsEventEntry => Target.Parent is HDCommonUI.TrialDoorNode;

    /// <summary>The level of a training, whose button is held. The lowest one comes first.</summary>
    public int? Level => (Target.Parent as TrainingUI.TrainingCellNode)?.trainingData.level;
}

/// <summary>Finds the elements of a window or page that the automatic player may tap.</summary>
internal static class Sight
{
    private static readonly string[] Marks = ["ui://CommonUI/BadgeDot", "ui://CommonUI/BadgeUp", "ui://CommonUI/BadgeCount"];

    /// <summary>Buttons that are worth a tap without a badge: main buttons, and those for claiming and for tea breaks.</summary>
    private static readonly string[] Faces =
        ["ui://ButtonUI/RedFace", "ui://ButtonUI/GoldFace", "ui://ButtonUI/RedSmall", "ui://ButtonUI/GoldSmall", "ui://ButtonUI/adIcon"];

    /// <summary>The text colour of prices that the player can't pay.</summary>
    private static readonly Color Red = Color.Parse("#C8281C");

    /// <summary>Elements with a red dot or an arrow, or with the label that something can be claimed.</summary>
    public static IEnumerable<Aim> Marked(UIComponent view) => Aims(view, thing => thing is CommonUI.CanClaimLabel || IsOne(thing, Marks));

    /// <summary>
    /// Also the dice of the tour, the next stop of a flower path, missing materials of the smith, and caskets with an available key.
    /// </summary>
    public static IEnumerable<Aim> MainButtons(UIComponent view) => Aims(view, thing => IsOne(thing, Faces)
        || thing is EquipmentUI.EquipmentSmithMaterialNode
        || (thing is TourUI.DiceBtn && EducationUI.EducationNode.Instance!.mainData.tourEnergyData.basic.currentShowCount > 0)
        || (thing is HDUI.RouletteSlot casket && casket.GetController("status") is { SelectedPage: "locked" } && HasKeyToCaskets)
        || thing is FlowerPathUI.FlowerStopNode { status.SelectedIndex: (int)FlowerNodeState.Interactable });

    public static IEnumerable<Aim> ClaimingAll(UIComponent view) => Aims(view, static thing => thing is Button { Text: "全部領取" or "一鍵領取" });

    public static IEnumerable<Aim> Tabs(UIComponent view) => Aims(view, static thing => thing is Button { Mode: not ButtonMode.Plain });

    public static IEnumerable<Aim> Named(UIComponent view, string name) => Aims(view, thing => thing.Name == name);

    /// <summary>The buttons that open chests with keys, those for the most chests first.</summary>
    public static IEnumerable<Aim> Keyholes(UIComponent view) =>
        Aims(view, static thing => thing is StoreUI.StoreItemPurchaseButton { curCost.isKeyCost: true })
            .OrderByDescending(static aim => (aim.Target as StoreUI.StoreItemPurchaseButton)!.finalPurchaseCount);

    /// <summary>The six cheapest pieces offered as material; nothing needs more of them at once.</summary>
    public static IEnumerable<Aim> Spares(UIComponent view) => Aims(view, static thing => thing is EquipmentUI.EquipmentMaterialCellNode)
        .OrderBy(static aim => aim.Place.Y).ThenBy(static aim => aim.Place.X).Take(6);

    /// <summary>Every element that answers to taps, the largest first: small buttons explain and refresh.</summary>
    public static IEnumerable<Aim> Anything(UIComponent view) =>
        Aims(view, static thing => thing is Button || thing is UIComponent { Clicked.HasHandlers: true })
            .OrderByDescending(static aim => aim.Target.Width * aim.Target.Height);

    /// <summary>A list that can be scrolled further down.</summary>
    public static UIComponent? LongList(UIComponent view) => UIRoot.VisibleIn(view).OfType<UIComponent>().FirstOrDefault(
        static list => list.Scroll is { Axis: not ScrollAxis.Horizontal, TouchEnabled: true } pane
            && pane.PosY + pane.ViewHeight < pane.ContentHeight - 1);

    /// <summary>Null if a touch in the middle of the element would not reach it.</summary>
    public static Aim? Reach(UIObject target, UIComponent view)
    {
        var middle = target.ToScreen(target.Size / 2);
        if (middle.X < 0 || middle.Y < 0 || middle.X > Screen.Width || middle.Y > Screen.Height)
            return null;

        for (var hit = UIRoot.Instance.ElementAt(middle); hit != null; hit = hit.Parent)
        {
            if (hit == target)
                return new Aim(target, middle, PathOf(target, view));
        }

        return null;
    }

    private static bool HasKeyToCaskets => EducationUI.EducationNode.Instance!.mainData.hdDataRoot!.dataList
        .Exists(static run => run is { hdPoint: > 0, currData.roulettePoolList.Count: > 0 });

    private static bool IsOne(UIObject thing, string[] pictures) =>
        thing switch { Image image => image.Source, Loader loader => loader.Url, _ => "" } is { Length: > 0 } shown
        && UIPackages.GetPicture(shown) is { } picture && pictures.Any(one => UIPackages.GetPicture(one) == picture);

    private static IEnumerable<Aim> Aims(UIComponent view, Func<UIObject, bool> isMeant)
    {
        var seen = new HashSet<UIObject>();
        foreach (var thing in UIRoot.VisibleIn(view))
        {
            if (isMeant(thing) && AimAt(thing, view) is { Target: { Greyed: false } owner and not Button { Selected: true } } aim
                && seen.Add(owner) && !IsTooDear(owner))
                yield return aim;
        }
    }

    /// <summary>The button or cell that a mark or a picture belongs to: around it, or below it.</summary>
    private static Aim? AimAt(UIObject thing, UIComponent view)
    {
        if (OwnerOf(thing, view) is { } owner)
            return Reach(owner, view);

        var middle = thing.ToScreen(thing.Size / 2);
        return OwnerOf(UIRoot.Instance.ElementAt(middle), view) is { } under ? new Aim(under, middle, PathOf(under, view)) : null;
    }

    private static bool IsTooDear(UIObject owner) =>
        owner is Button button && UIRoot.VisibleIn(button).OfType<TextField>().Any(static text => text.Color == Red);

    private static UIObject? OwnerOf(UIObject? thing, UIComponent view)
    {
        UIObject? owner = null;
        for (; thing != null && thing != view; thing = thing.Parent)
        {
            if (!thing.Touchable)
                owner = null; // a picture of a button, within one that answers
            else if (owner == null && (thing is Button || thing.Clicked.HasHandlers || thing.TouchBegan.HasHandlers))
                owner = thing;
        }

        return owner;
    }

    private static string PathOf(UIObject thing, UIComponent view)
    {
        var path = "";
        for (UIObject? step = thing; step != null && step != view; step = step.Parent)
            path = $"{(step.Parent is UIList list ? list.GetChildIndex(step) : step.Name)}/{path}";
        return path;
    }
}
