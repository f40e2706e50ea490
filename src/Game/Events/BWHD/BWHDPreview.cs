/*
 * Feeds made-up server answers through bwhdGetSuccByRequest, the same path that real answers take,
 * and then opens the windows on the result. A task's count can only rise, so the half-built bridge
 * has to be shown before the whole one.
 */
using Messages;

namespace Game.Events;

/// <summary>The shared bridge, half built by three players.</summary>
public sealed class BWHDPreview : EventPreview
{
    public BWHDPreview() : base(week: 2)
    {
        Open("the bridge", () =>
        {
            Hub.addBWHDCount(90, Hub.bwhdData!);
            Hub.bwhdGetSuccByRequest(new Dictionary<int, PackGetBWHDModel> { [1] = Work(18), [2] = Work(70), [3] = Work(6) });
            return new BWHDWindow(Hub.bwhdData!);
        });
        Step("who did the most", () => PopupManager.Instance.ShowWindow<BWHDRankWindow>());
        Open("the whole bridge", () =>
        {
            // Built caps each task's share at 1, so 999 completes any task whose last goal is no
            // higher than that.
            Hub.bwhdGetSuccByRequest(Hub.bwhdData!.tasks.Keys.ToDictionary(static id => id, static _ => Work(999)));
            return new BWHDWindow(Hub.bwhdData!);
        });
        Open("the shop", () => new BWHDWindow(Hub.bwhdData!, HDModule.Reward));
    }

    private static PackGetBWHDModel Work(double count) => new()
    {
        Count = count,
        Users =
        {
            new PackGetBWHDUserModel { No = 1, UserId = "1", UserName = "柳三更", UserAvatarId = 2, Count = count / 2 },
            new PackGetBWHDUserModel { No = 2, UserId = Hub.accountData?.userId ?? "", Count = count / 3 },
        },
    };
}
