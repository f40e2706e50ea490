using Game.Data;
using Game.Net;

namespace Game.State;

/// <summary>What waits to be sent to the server. It is kept on the device meanwhile.</summary>
// TODO: uploads - sending it
partial class EducationData
{
    public PackData packData => PackDataHandler.Instance.dataRoot;

    public void pack(string key, string val)
    {
        packData.timestamp = NTPManager.Instance.time;
        packData.datas[key] = val;
    }

    public void savePack() => addCacheData("pack");
}
