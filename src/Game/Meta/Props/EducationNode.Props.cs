namespace EducationUI;

/// <summary>While a ticket against advertisements is active, bonuses don't need one.</summary>
public partial class EducationNode
{
    public bool noAdsByTime
    {
        get;
        private set
        {
            if (field == value)
                return;

            field = value;
            AdsManager.Instance.adsFreeCount += value ? 1 : -1;
        }
    }

    private void startProp()
    {
        Scope.Listen(mainData.propDataRoot, it => it.noAdsByTimeStatusChangeEvent += noAdsByTimeStatusChangeAction);
        noAdsByTimeStatusChangeAction();
        Scope.Defer(() => noAdsByTime = false); // the ads manager outlives this screen, and the next player may have no ticket
    }

    private void noAdsByTimeStatusChangeAction() => noAdsByTime = mainData.noAdsByTime;
}
