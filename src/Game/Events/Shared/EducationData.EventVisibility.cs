using Messages;

namespace Game.State;

/// <summary>The server may hide single events from the event list.</summary>
partial class EducationData
{
    public event Action? allHdSettingGetSuccAction;

    /// <summary>The server's settings by an event's module and configuration id, such as "hd12".</summary>
    public Dictionary<string, HdSettingModel> hdSettingCacheDatas { get; private set; } = [];

    public void updateHdSetting() => SendUnlessOut(HttpUtils.Instance?.hdSettingRequest);

    public HdSettingModel? findHdSetting(IHDData data) => hdSettingCacheDatas.GetValueOrDefault($"{data.module}{data.configId}");

    public bool isHdVisible(IHDData data) => findHdSetting(data)?.Show ?? true;

    public void hdSettingGetSuccByRequest(IDictionary<string, HdSettingModel> settings)
    {
        hdSettingCacheDatas = new(settings);
        allHdSettingGetSuccAction?.Invoke();
    }

    private void startHDSetting()
    {
        OnAnswer(HttpUtils.Instance?.hdSettingRequest, request => hdSettingGetSuccByRequest(request.answer.Datas));
        AskAtStart(AllGet.GetHdSetting, all => hdSettingGetSuccByRequest(all.HdSettingDatas));
    }
}
