namespace Server;

/// <summary>The call for the times of events.</summary>
internal sealed class EventCalls(EventOrders orders) : IServerFeature
{
    public void AddTo(CallBook calls)
    {
        calls.Add<OpenGetReq, OpenGetResp>("open/get", async (call, _) =>
        {
            var answer = new OpenGetResp();
            answer.Datas.Add(await Windows(call));
            return answer;
        });
        // An event without a setting is listed, and this server hides none: its operator closes events instead.
        calls.Add<HdSettingReq, HdSettingResp>("hdSetting/get", (_, _) => new HdSettingResp());
        calls.AllGet.Add("GetOpen", async (call, _, all) => all.OpenDatas.Add(await Windows(call)));
    }

    private Task<Dictionary<int, OpenGetModel>> Windows(Call call)
    {
        call.CheckPlayer();
        return orders.Windows(call.Now);
    }
}
