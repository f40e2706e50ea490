/*
 * Collects input events through Add and works them off in Handle, once per frame. One touch is
 * followed at a time: Begin stores the path from the hit element to the root, Move and End send
 * their events along it, and a scroll pane on it may take over the movement. End finishes with a
 * click unless something has ruled it out. A key that stands for a button runs through the same
 * steps as a touch of its own number.
 */
using System.Numerics;
using Engine.Window;

namespace Engine.UI;

/// <summary>Decides which element a touch belongs to, and whether it is a tap or scrolls.</summary>
internal sealed class TouchRouter(UIRoot root)
{
    /// <summary>Touch number for a button that is pressed by a key; no finger has such a high one.</summary>
    private const int KeyTouch = 100;

    private const double RecentSeconds = 1;

    private readonly List<InputEvent> waiting = [];
    private readonly Hover hover = new(root);

    // The elements that were hit when the touch began, from the innermost one to the root.
    private readonly List<UIObject> path = [];
    /// <summary>
    /// Elements now shown as pressed. Kept apart from the path, because scrolling lets them pop up
    /// while the path goes on receiving events.
    /// </summary>
    private readonly List<UIObject> pressed = [];
    /// <summary>
    /// Elements that captured the touch: they hear of its moves and its end even if a handler stops
    /// the event before it reaches them.
    /// </summary>
    private readonly List<UIObject> capturers = [];
    /// <summary>
    /// -1 while nothing touches, which is what lets a new touch begin.
    /// </summary>
    private int touch = -1;
    private Vector2 begin, last;
    /// <summary>
    /// Once set, it holds until the next touch begins, even if the finger returns to its starting
    /// point.
    /// </summary>
    private bool isNoClick;
    private Key heldKey;
    private ScrollPane? pane;
    private UIComponent? paneOwner;

    private double now, lastClick = double.MinValue;
    private Vector2 lastClickPlace;
    private int clickCount;

    public Cursor Cursor => hover.Cursor;

    /// <summary>
    /// Null again one second after the click, by the time that Handle has added up.
    /// </summary>
    public Vector2? RecentClick => now - lastClick < RecentSeconds ? lastClickPlace : null;

    public void Add(in InputEvent happened) => waiting.Add(happened);

    public void Handle(float realSeconds)
    {
        now += realSeconds;
        // Counting by index allows handlers to add events during the loop; they are handled in the
        // same frame.
        for (var i = 0; i < waiting.Count; i++)
        {
            var happened = waiting[i];
            // Relies on the order of InputKind: the kinds up to HoverEnded are those that carry
            // the pointer's place.
            if (happened.Kind <= InputKind.HoverEnded)
                hover.Place = happened.IsMouse ? happened.Position : null;
            // Must come before the switch: it sets the touch back to -1, so that a finger can take
            // over from a held key.
            if (happened.Kind == InputKind.TouchBegan || happened.Kind == InputKind.KeyUp && happened.Key == heldKey)
                ReleaseKey();
            switch (happened.Kind)
            {
                case InputKind.TouchBegan when touch < 0:
                    Begin(happened);
                    break;
                case InputKind.TouchMoved when happened.Touch == touch:
                    Move(happened, realSeconds);
                    break;
                case InputKind.TouchEnded or InputKind.TouchCancelled when happened.Touch == touch:
                    End(happened);
                    break;
                case InputKind.Wheel:
                    Wheel(happened);
                    break;
                // Keys press buttons only while no text input has the focus; otherwise the next
                // case hands them to that input.
                case InputKind.KeyDown when TextInput.Focused == null:
                    PressKey(happened);
                    break;
                case InputKind.KeyDown or InputKind.Text or InputKind.Composition:
                    TextInput.Focused?.Take(happened);
                    break;
            }
        }

        waiting.Clear();
        hover.Update(isPressed: touch is >= 0 and not KeyTouch);
    }

    /// <summary>A second key replaces the first: fast players press one key before they release the other.</summary>
    private void PressKey(in InputEvent happened)
    {
        if (happened.IsRepeat || touch is >= 0 and not KeyTouch || root.PlaceOfKey(happened.Key) is not { } place)
            return;

        ReleaseKey();
        heldKey = happened.Key;
        Begin(new InputEvent(InputKind.TouchBegan) { Touch = KeyTouch, Position = place });
    }

    private void ReleaseKey()
    {
        // Ending where it began makes the distance 0, so the movement can't prevent the click.
        if (touch == KeyTouch)
            End(new InputEvent(InputKind.TouchEnded) { Touch = KeyTouch, Position = begin });
    }

    private void Begin(in InputEvent happened)
    {
        touch = happened.Touch;
        begin = last = happened.Position;
        isNoClick = false;
        // Falling back to the root keeps the path from being empty; Send reads its first element.
        var hit = root.HitTest(begin) ?? root;
        root.TouchedAt(hit);
        FindPath(hit, path);
        TextInput.TouchedOutside(hit);

        // A touch that stops a flicked pane does nothing else.
        foreach (var each in path)
            isNoClick |= each is UIComponent { Scroll: { } moving } && moving.StopFlick();
        Send(TouchPhase.Began, begin);
    }

    private void Move(in InputEvent happened, float realSeconds)
    {
        var place = happened.Position;
        if (place == last)
            return;

        var way = place - begin;
        if (pane == null)
            TryScroll(way, happened.IsMouse ? UIInput.MouseScrollDistance : UIInput.ScrollDistance);
        // Only the step since the last move is passed on, so the pane doesn't jump. If the finger
        // goes from 0 to 20 and then to 30, where scrolling starts, the pane is dragged by 10.
        if (pane != null && paneOwner!.OnRoot)
            pane.Drag(paneOwner.FromRoot(place) - paneOwner.FromRoot(last), realSeconds);
        isNoClick |= way.Length() > UIInput.ClickDistance;
        // Set after the drag, which needs the old place, and before the next call, which needs the
        // new one.
        last = place;
        ShowWhatLettingGoWouldPress();
        Send(TouchPhase.Moved, place);
    }

    private void End(in InputEvent happened)
    {
        var place = happened.Position;
        isNoClick |= happened.Kind == InputKind.TouchCancelled || (place - begin).Length() > UIInput.ClickDistance;
        last = place;
        Send(TouchPhase.Ended, place);
        Release();
        pane?.EndDrag();
        // Reset before the click, whose TouchId is therefore 0 whichever finger made it.
        touch = -1;
        if (!isNoClick)
            Click(place);

        // What was touched may close, and must not be kept until the next touch.
        path.Clear();
        capturers.Clear();
        (pane, paneOwner) = (null, null);
    }

    private void TryScroll(Vector2 way, float distance)
    {
        // The longer axis counts, not the length: with 24, a way of (20, 20) doesn't scroll yet.
        if (Math.Max(Math.Abs(way.X), Math.Abs(way.Y)) < distance)
            return;

        // Goes from the inside out, so an inner pane that refuses this direction leaves it to an
        // outer one.
        foreach (var each in path)
        {
            if (each is not UIComponent { Scroll: { } candidate, OnRoot: true } owner || !candidate.Takes(way))
                continue;

            pane = candidate;
            paneOwner = owner;
            pane.BeginDrag();
            isNoClick = true;
            Release();
            return;
        }
    }

    /// <summary>A button from which the finger has slipped pops up again. Those that answer to being held stay down.</summary>
    private void ShowWhatLettingGoWouldPress()
    {
        foreach (var each in pressed)
        {
            if (each is { IsDisposed: false, OnRoot: true } && each.EventFor(TouchPhase.Ended) is not { HasHandlers: true })
                each.SetPressed(!isNoClick && each.IsInside(each.FromRoot(last)));
        }
    }

    private void Release()
    {
        foreach (var each in pressed)
        {
            if (!each.IsDisposed)
                each.SetPressed(false);
        }

        pressed.Clear();
    }

    /// <summary>Clicks the innermost element that contains both the beginning and the end of the touch.</summary>
    private void Click(Vector2 place)
    {
        // Compared with the previous click, not the first: at 0, 0.3 and 0.6 seconds in one place,
        // the counts are 1, 2 and 3.
        var isSecond = now - lastClick <= UIInput.DoubleClickSeconds && (place - lastClickPlace).Length() <= UIInput.ClickDistance;
        clickCount = isSecond ? clickCount + 1 : 1;
        (lastClick, lastClickPlace) = (now, place);
        var hit = root.HitTest(place) ?? root;
        // Pressing a button's label and letting go over its icon climbs from the icon to the
        // button, which was in the old path.
        while (hit != root && !path.Contains(hit))
            hit = hit.Parent ?? root;
        FindPath(hit, path);
        Entrance.Of(() => Send(TouchPhase.Click, place));
    }

    private static void FindPath(UIObject hit, List<UIObject> path)
    {
        path.Clear();
        for (var each = hit; each != null; each = each.Parent)
            path.Add(each);
    }

    /// <summary>Sends the event from the root down to the innermost element, then up again, until a handler stops it.</summary>
    private void Send(TouchPhase phase, Vector2 place)
    {
        var told = new EventContext { Target = path[0], Position = place, TouchId = Math.Max(0, touch), ClickCount = clickCount };
        for (var i = path.Count - 1; i >= 0 && !told.IsStopped; i--)
        {
            if (path[i].EventFor(phase) is { HasCaptures: true } early)
                Tell(path[i], early, told, capture: true);
        }

        var reached = 0;
        // Afterwards, elements from this index on haven't been told. A stop at index 1 leaves 2; a
        // stop on the way down leaves 0.
        for (; reached < path.Count && !told.IsStopped; reached++)
        {
            var each = path[reached];
            if (each.IsDisposed)
                continue;

            if (phase == TouchPhase.Began)
            {
                // Elements beyond a handler that stopped the event are not reached and stay up.
                each.SetPressed(true);
                pressed.Add(each);
            }
            else if (phase == TouchPhase.Click)
            {
                each.TakeClick(told);
            }

            if (each.EventFor(phase) is { HasHandlers: true } heard)
                Tell(each, heard, told, capture: false);
        }

        if (phase is not (TouchPhase.Moved or TouchPhase.Ended))
            return;

        foreach (var each in capturers)
        {
            // Skips those the loop above has already told, so that none hears the event twice.
            if (path.IndexOf(each) >= reached && !each.IsDisposed && each.EventFor(phase) is { } heard)
                Tell(each, heard, told, capture: false);
        }
    }

    private void Tell(UIObject element, UIEvent heard, EventContext told, bool capture)
    {
        // The context is shared by all handlers; without the reset, one capture would count for
        // every later element too.
        told.Capturer = null;
        heard.Raise(told, capture);
        if (told.Capturer != null && !capturers.Contains(element))
            capturers.Add(element);
    }

    private void Wheel(in InputEvent happened)
    {
        // Climbs from the element under the mouse until a pane accepts the turn, whatever touch is
        // going on.
        for (var each = root.HitTest(happened.Position); each != null; each = each.Parent)
        {
            if (each is UIComponent { Scroll: { } candidate } && candidate.Wheel(happened.Wheel))
                return;
        }
    }
}
