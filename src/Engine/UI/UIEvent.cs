using System.Numerics;

namespace Engine.UI;

/// <summary>
/// An event with its handlers. The same method of the same object is kept once, however often it is added, because screens
/// add their handlers again each time they are filled.
/// </summary>
public sealed class UIEvent
{
    /// <summary>More handlers than this on one event are most likely lambdas that pile up, which is logged.</summary>
    private const int Suspicious = 8;

    private readonly object owner;
    private readonly string name;
    private Delegate[] handlers = [];
    private Delegate[] captures = [];
    private EventContext? context;

    public UIEvent(object owner, string name)
    {
        this.owner = owner;
        this.name = name;
    }

    public bool HasHandlers => handlers.Length > 0;

    internal bool HasCaptures => captures.Length > 0;

    public void Add(Action handler) => Add(ref handlers, handler);

    public void Add(Action<EventContext> handler) => Add(ref handlers, handler);

    /// <summary>Adds a handler that is called on the event's way down to the element that was hit, before those of the elements below.</summary>
    public void AddCapture(Action<EventContext> handler) => Add(ref captures, handler);

    public void Remove(Action handler) => Remove((Delegate)handler);

    public void Remove(Action<EventContext> handler) => Remove((Delegate)handler);

    /// <summary>Replaces all handlers by this one.</summary>
    public void Set(Action handler) => Set((Delegate)handler);

    public void Set(Action<EventContext> handler) => Set((Delegate)handler);

    public void Clear()
    {
        handlers = [];
        captures = [];
    }

    /// <summary>Calls all handlers of this event. Events that travel through the tree are sent by <see cref="UIRoot"/>.</summary>
    public void Raise(object? data = null)
    {
        if (handlers.Length == 0)
            return;

        var told = context ?? new EventContext();
        context = null; // a handler may raise the same event again
        told.Sender = owner;
        told.Target = owner as UIObject;
        told.Data = data;
        Raise(told, capture: false);
        told.Data = null;
        context = told;
    }

    internal void Raise(EventContext told, bool capture)
    {
        // The arrays are replaced, never changed, so a handler that is added now is called the next time.
        var now = capture ? captures : handlers;
        foreach (var handler in now)
        {
            var current = capture ? captures : handlers;
            if ((current != now && Array.IndexOf(current, handler) < 0) || handler.Target is UIObject { IsDisposed: true })
                continue;

            told.Sender = owner;
            try
            {
                if (handler is Action plain)
                    plain();
                else
                    ((Action<EventContext>)handler)(told);
            }
            catch (Exception exception)
            {
                Log.Error(exception, $"{name} of {owner}");
            }
        }
    }

    private void Add(ref Delegate[] list, Delegate handler)
    {
        if (owner is UIObject { IsDisposed: true } || Array.IndexOf(list, handler) >= 0)
            return;

        list = [.. list, handler];
        if (list.Length == Suspicious + 1)
            Log.WarnOnce($"handlers {owner} {name}", $"{name} of {owner} has more than {Suspicious} handlers; lambdas are not recognised as the same");
    }

    private void Set(Delegate handler) => handlers = owner is UIObject { IsDisposed: true } ? [] : [handler];

    private void Remove(Delegate handler)
    {
        if (Array.IndexOf(handlers, handler) is >= 0 and var index)
            handlers = [.. handlers.AsSpan(0, index), .. handlers.AsSpan(index + 1)];
        if (Array.IndexOf(captures, handler) is >= 0 and var other)
            captures = [.. captures.AsSpan(0, other), .. captures.AsSpan(other + 1)];
    }
}

/// <summary>Details of an event for its handlers. Only valid during the call.</summary>
public sealed class EventContext
{
    /// <summary>The object whose handlers are being called: an element, a controller or a scroll pane.</summary>
    public object Sender { get; internal set; } = null!;

    /// <summary>The innermost element that was hit.</summary>
    public UIObject? Target { get; internal set; }

    /// <summary>The item of a list that was clicked, or the address of a link.</summary>
    public object? Data { get; internal set; }

    /// <summary>In the root's units.</summary>
    public Vector2 Position { get; internal set; }

    public int TouchId { get; internal set; }

    /// <summary>2 for the second click of a double click.</summary>
    public int ClickCount { get; internal set; }

    internal bool IsStopped { get; set; }

    /// <summary>Whether this click has made its sound.</summary>
    internal bool HasSounded { get; set; }

    internal UIObject? Capturer { get; set; }

    /// <summary>Ends this event's way through the tree. Other events of the same touch go on.</summary>
    public void StopPropagation() => IsStopped = true;

    /// <summary>Sends all moves and the end of this touch to the sender as well, also from outside of it.</summary>
    public void CaptureTouch() => Capturer = Sender as UIObject;
}
