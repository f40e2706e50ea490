namespace Game.State;

partial class EducationData
{
    public CallDataRoot? callDataRoot => CallForm.First.FindRoot();

    public CallDataRoot? callDataRoot2 => CallForm.Second.FindRoot();

    public CallDataRoot? callDataRoot3 => CallForm.Third.FindRoot();

    public bool isRankUnlock => true;

    public int testNextRefreshCallId(CallForm form)
    {
        saveCall(form);
        return form.Root.testNextRefreshCallId();
    }

    public RankConfigRoot rankConfigRoot => RankDataHandler.Instance.configRoot;
}
