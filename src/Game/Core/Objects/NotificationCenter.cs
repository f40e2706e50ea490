namespace Game.Core;

/// <summary>
/// Sends messages by name between features that don't know each other. A handler is registered for a name together with a target,
/// usually its own object, so that one call can remove everything that belongs to the target.
/// <para>
/// Handlers may register, remove and post during a post. A change counts from the next post on, and a nested post is
/// delivered completely before the outer one goes on.
/// </para>
/// </summary>
public sealed partial class NotificationCenter
{
    private readonly Lock _locker = new();
    private readonly Dictionary<string, Targets> _dic = [];
    private readonly HashSet<string> _postNotificationNames = [];

    public static NotificationCenter Default { get; } = new();

    public void Register(string name, object target, NotificationDelegate action)
    {
        ArgumentException.ThrowIfNullOrEmpty(name);
        ArgumentNullException.ThrowIfNull(action);
        ArgumentNullException.ThrowIfNull(target);
        lock (_locker)
            _AddValue(name, target, action);
    }

    /// <summary>Removes one handler; without a handler all of the target's, and without a target all of the name.</summary>
    /// <returns>Whether the target (or the name) had any registration.</returns>
    public bool RemoveRegister(string name, object? target, NotificationDelegate? action)
    {
        ArgumentException.ThrowIfNullOrEmpty(name);
        lock (_locker)
        {
            if (action != null)
                return target != null && _RemoveValue(name, target, action);
            return target != null ? _RemoveKey(name, target) : _RemoveKey(name);
        }
    }

    /// <summary>Removes all registrations of the target, under any name.</summary>
    public bool RemoveRegister(object? target)
    {
        if (target == null)
            return false;

        lock (_locker)
        {
            foreach (var targets in _dic.Values)
            {
                if (targets.Handlers.GetValueOrDefault(target) != null)
                    targets.Remove(target);
            }
        }

        return true;
    }

    /// <param name="limit">Posts this name only once in the whole run, whether it has handlers or not.</param>
    public void Post(string name, object? source, object? userInfo, bool limit = false)
    {
        ArgumentException.ThrowIfNullOrEmpty(name);
        if (limit && !_postNotificationNames.Add(name))
            return;

        lock (_locker)
        {
            var message = NotificationMessage.CreateMessage(name, source, userInfo);
            foreach (var action in _GetDelegates(name))
                action(message);
            message.Dispose();
        }
    }

    private void _AddValue(string key1, object key2, NotificationDelegate val)
    {
        if (!_dic.TryGetValue(key1, out var targets))
            _dic[key1] = targets = new Targets();
        targets.Set(key2, targets.Handlers.GetValueOrDefault(key2) + val);
    }

    private bool _RemoveValue(string key1, object key2, NotificationDelegate val)
    {
        if (!_dic.TryGetValue(key1, out var targets) || targets.Handlers.GetValueOrDefault(key2) is not { } handlers)
            return false;

        targets.Set(key2, handlers - val);
        return true;
    }

    private bool _RemoveKey(string key1, object key2) => _dic.TryGetValue(key1, out var targets) && targets.Remove(key2);

    private bool _RemoveKey(string key1) => _dic.Remove(key1);

    private NotificationDelegate[] _GetDelegates(string key1) =>
        _dic.TryGetValue(key1, out var targets) ? targets.InOrder() : [];

    /// <summary>The handlers of one name. A target stays here without a handler if its last one is removed singly.</summary>
    private sealed class Targets
    {
        private readonly Dictionary<object, NotificationDelegate?> handlers = new(ReferenceEqualityComparer.Instance);
        private NotificationDelegate[]? inOrder;

        public IReadOnlyDictionary<object, NotificationDelegate?> Handlers => handlers;

        /// <summary>A snapshot that is kept until the next registration or removal, so posts allocate nothing.</summary>
        public NotificationDelegate[] InOrder() => inOrder ??= [.. handlers.Values.OfType<NotificationDelegate>()];

        public void Set(object target, NotificationDelegate? action)
        {
            handlers[target] = action;
            inOrder = null;
        }

        public bool Remove(object target)
        {
            inOrder = null;
            return handlers.Remove(target);
        }
    }
}
