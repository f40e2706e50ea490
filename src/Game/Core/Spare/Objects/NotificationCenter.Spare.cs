namespace Game.Core;

partial class NotificationCenter
{
    /// <summary>Allows the names that were posted only once to be posted again, and logs all registrations.</summary>
    public void Clear()
    {
        _postNotificationNames.Clear();
        Log.Info($"start 通知name个数 {_dic.Count}");
        foreach (var (name, targets) in _dic)
        {
            if (targets.Handlers.Count == 0)
            {
                Log.Info($"{name}----------- 0个 ---------");
                continue;
            }

            Log.Info($"{name}----------- start ---------{targets.Handlers.Count}");
            foreach (var target in targets.Handlers.Keys)
                Log.Info(target.GetType().Name);
        }

        Log.Info($"end 通知name个数 {_dic.Count}");
    }
}
