namespace Server;

/// <summary>When events run.</summary>
internal sealed class EventCalls(Periods periods, GameTables tables, TimeZoneInfo zone) : IServerFeature
{
    public void AddTo(CallBook calls)
    {
        calls.Add<OpenGetReq, OpenGetResp>("open/get", async (call, _) =>
        {
            var answer = new OpenGetResp();
            answer.Datas.Add(await Windows(call));
            return answer;
        });
        calls.Add<HdSettingReq, HdSettingResp>("hdSetting/get", (_, _) => new HdSettingResp());
        calls.AllGet.Add("GetOpen", async (call, _, all) => all.OpenDatas.Add(await Windows(call)));
    }

    private async Task<Dictionary<int, OpenGetModel>> Windows(Call call)
    {
        call.CheckPlayer();
        var known = await periods.At(call.Now, tables.Schedules.Select(schedule => ($"open{schedule.Key}", schedule.Value)));
        return tables.Schedules.ToDictionary(one => one.Key, one => one.Value.Describe(call.Now, zone, known[$"open{one.Key}"]));
    }
}
