namespace Game.Events;

/// <summary>The event with the long trial: its chapters, and the abilities that are learned between two attempts.</summary>
public sealed class TDSHDPreview : EventPreview
{
    public TDSHDPreview() : base(week: 1)
    {
        Open("the chapters", () => new TDSHDWindow(Event));
        Step("the abilities", () =>
        {
            Hub.addResource(Resource.BattleGold, 35);
            Hub.gainAbility(Hub.abilityDataRoot.getData(1)!);
            Top<TDSHDWindow>().ShowTab(HDModule.Ability);
        });
    }

    private static TDSHDData Event => Hub.tdsHDDataRoot!.datas[1];
}
