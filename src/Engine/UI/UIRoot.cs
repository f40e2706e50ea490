using System.Numerics;
using Engine.Drawing;
using Engine.Window;

namespace Engine.UI;

/// <summary>
/// The root of all screen elements. Its children from bottom to top are the stack of windows, with overlays among them by their
/// sorting order.
/// </summary>
public sealed class UIRoot : UIComponent
{
    private static UIRoot? instance;

    private readonly TouchRouter touches;
    private readonly UICanvas canvas = new();
    private readonly ModalFade modalFade;
    private UIObject? popup, popupOwner;
    private bool isPlacingModalLayer;

    private UIRoot()
    {
        Name = "root";
        Opaque = false;
        SetInitialSize(Screen.Width, Screen.Height);
        SafeArea = new Rect(0, 0, Screen.Width, Screen.Height);
        touches = new TouchRouter(this);
        ModalLayer = new Graph { Name = "modalLayer", Alpha = 0.8f };
        ModalLayer.DrawRect(Screen.Width, Screen.Height, 0, Color.Clear, UIDefaults.ModalLayerColor);
        modalFade = new ModalFade(ModalLayer);
        SetOnRoot(true);
    }

    public static UIRoot Instance => instance ??= new UIRoot();

    /// <summary>The part of the screen that no notch covers. On a desktop that is everything.</summary>
    public Rect SafeArea { get; set; }

    /// <summary>The dark layer beneath the topmost modal window. The game sets its opacity.</summary>
    public Graph ModalLayer { get; }

    /// <summary>The current shape of the mouse cursor.</summary>
    public Cursor Cursor => touches.Cursor;

    /// <summary>Where the player has just clicked; null if that was more than a second ago.</summary>
    public Vector2? RecentClick => touches.RecentClick;

    /// <summary>The topmost child that is a window.</summary>
    public Window? TopWindow
    {
        get
        {
            for (var i = ChildCount - 1; i >= 0; i--)
            {
                if (GetChildAt(i) is Window window)
                    return window;
            }

            return null;
        }
    }

    /// <summary>Creates the base screen of a scene below everything else. The scene disposes it.</summary>
    public UIComponent? ShowScreen(string package, string item)
    {
        if (UIPackages.Create(package, item) is not UIComponent screen)
            return null;

        screen.FillRoot();
        AddChildAt(screen, 0);
        return screen;
    }

    /// <summary>Shows an object beside an element until the next touch outside of it.</summary>
    public void ShowPopup(UIObject thing, UIObject near)
    {
        HidePopup();
        (popup, popupOwner) = (thing, near);
        AddChild(thing);
        var place = near.ConvertRectTo(new Rect(0, 0, near.Width, near.Height), this);
        var below = place.FarY + thing.Height <= Height;
        thing.SetPosition(
            Math.Clamp(place.X, 0, Math.Max(0, Width - thing.Width)), below ? place.FarY : Math.Max(0, place.Y - thing.Height));
    }

    public void HidePopup()
    {
        var open = popup;
        popup = popupOwner = null;
        open?.RemoveFromParent();
    }

    /// <summary>Removes a window and disposes it if asked.</summary>
    public void CloseWindow(Window window, bool dispose)
    {
        RemoveChild(window);
        if (dispose)
            window.Dispose();
    }

    /// <summary>Adds an input event, which is handled in the next <see cref="Update"/>.</summary>
    public void Input(in InputEvent happened) => touches.Add(happened);

    /// <summary>Handles touches, then timers, then the toolkit's own animations.</summary>
    public void Update(float realSeconds)
    {
        touches.Handle(realSeconds);
        UITimers.Update(realSeconds);
        Motions.Advance(realSeconds);
    }

    /// <summary>Does the layouts that were put off to the end of the frame: those of lists and of their visible rows.</summary>
    public void FinishLayout() => PendingLayouts.Finish();

    /// <param name="target">Scaled to the root's units, y down.</param>
    public void Draw(Canvas target)
    {
        FinishLayout();
        canvas.Begin(target);
        DrawChildren(canvas, Vector2.Zero);
        canvas.End();
    }

    /// <summary>Finds an element by its name that can be seen and tapped, for scripts and tutorials.</summary>
    public UIObject? FindVisible(string name) => Find(this, child => child.Name == name);

    /// <summary>All visible elements of a component, the topmost first.</summary>
    public static IEnumerable<UIObject> VisibleIn(UIComponent parent)
    {
        for (var i = parent.ChildCount - 1; i >= 0; i--)
        {
            var child = parent.GetChildAt(i);
            if (!child.IsShown)
                continue;

            yield return child;
            if (child is not UIComponent inner)
                continue;

            foreach (var deeper in VisibleIn(inner))
                yield return deeper;
        }
    }

    /// <summary>The innermost element that a touch at this place would reach.</summary>
    public UIObject? ElementAt(Vector2 place) => HitTest(place);

    /// <summary>Whether a tap on its middle reaches it, or the button that it belongs to: it is on the screen, and nothing covers it.</summary>
    public bool IsInReach(UIObject thing, UIObject? button = null) => IsWithin(HitTest(thing.ToRoot(thing.Size / 2)), button ?? thing);

    /// <summary>The middle of the button that a key presses; null if there is no such button, or something covers it.</summary>
    internal Vector2? PlaceOfKey(Key key) =>
        Find(this, child => child is Button button && button.Keys.Contains(key)) is { } found
        && IsInReach(found)
            ? found.ToRoot(found.Size / 2)
            : null;

    internal static void Reset()
    {
        instance?.Dispose();
        instance = null;
        Motions.Reset();
        PendingLayouts.Reset();
        UITimers.Reset();
        UIPackages.Reset();
        UIClasses.Reset();
        UIDefaults.Reset();
        UIFonts.Reset();
        UIInput.Reset();
    }

    /// <summary>Called when a touch begins: closes the popup unless the touch is within it.</summary>
    internal void TouchedAt(UIObject? hit)
    {
        if (popup == null || IsWithin(hit, popup) || IsWithin(hit, popupOwner))
            return;

        HidePopup();
    }

    internal void PlaceModalLayer()
    {
        if (isPlacingModalLayer || IsDisposed)
            return;

        isPlacingModalLayer = true;
        var top = ChildCount - 1;
        while (top >= 0 && GetChildAt(top) is not Window { Modal: true })
            top--;
        if (top < 0)
        {
            RemoveChild(ModalLayer);
        }
        else if (top == 0 || GetChildAt(top - 1) != ModalLayer)
        {
            var window = GetChildAt(top);
            if (ModalLayer.Parent == this)
                RemoveChild(ModalLayer);
            AddChildAt(ModalLayer, GetChildIndex(window));
        }

        modalFade.Place(top < 0 ? null : GetChildAt(GetChildIndex(ModalLayer) + 1));
        isPlacingModalLayer = false;
    }

    private protected override void ChildrenChanged()
    {
        base.ChildrenChanged();
        PlaceModalLayer();
    }

    private protected override void DrawChildren(UICanvas target, Vector2 offset)
    {
        var highest = 0;
        modalFade.Advance();
        foreach (var child in AllChildren)
        {
            if (child.DrawLayer > 0)
                highest = Math.Max(highest, child.DrawLayer);
            else if (!modalFade.TryDraw(target, child, isGround: child == GetChildAt(0)))
                target.DrawChild(child, offset);
        }

        for (var done = 0; done < highest;)
        {
            var layer = int.MaxValue;
            foreach (var child in AllChildren)
            {
                if (child.DrawLayer > done)
                    layer = Math.Min(layer, child.DrawLayer);
            }

            foreach (var child in AllChildren)
            {
                if (child.DrawLayer == layer)
                    target.DrawChild(child, offset);
            }

            done = layer;
        }
    }

    private protected override void DisposeContent()
    {
        base.DisposeContent();
        ModalLayer.Dispose();
    }

    private static bool IsWithin(UIObject? thing, UIObject? outer)
    {
        for (; thing != null; thing = thing.Parent)
        {
            if (thing == outer)
                return true;
        }

        return false;
    }

    /// <summary>Searches from the topmost element down, in the order in which a finger would hit them.</summary>
    private static UIObject? Find(UIComponent parent, Func<UIObject, bool> isMeant)
    {
        for (var i = parent.ChildCount - 1; i >= 0; i--)
        {
            var child = parent.GetChildAt(i);
            if (!child.IsShown)
                continue;

            if (isMeant(child))
                return child;
            if (child is UIComponent inner && Find(inner, isMeant) is { } found)
                return found;
        }

        return null;
    }
}
