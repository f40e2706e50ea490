using EducationUI;

namespace TourUI;

/// <summary>
/// The hero in front of his house. While a part is ruined he looks sad, and a bubble shows who did it. When the house is finished, he
/// strikes.
/// </summary>
public partial class HeroTrainNode
{
    public const string Figure = "eft_ui_27";

    /// <summary>Seconds after a strike for which he keeps his pose.</summary>
    private const float Pride = 2;

    private readonly List<HeroTrainNodePartObject> partObjs = [];
    private EducationNode educationNode = null!;
    private SkeletonAnimation sa = null!;
    private string pose = "";
    private bool isStriking;

    protected override void OnCreated() => sa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(Figure, graph)!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        educationNode.battleObject?.hero?.heroNode.Dress(sa);
        Scope.Listen(educationNode.mainData, it =>
        {
            it.ruinPartAction += (_, _) => checkEnterRuin();
            it.recoverPartAction += (_, _) => checkEnterRuin();
        });
        Scope.EveryFrame(_ => partObjs.ForEach(static marker => marker.update()));
    }

    public void reloadView()
    {
        partObjs.ForEach(static marker => marker.clean());
        partObjs.Clear();
        foreach (var part in educationNode.mainData.houseDataRoot.currentHouseData!.partList)
            partObjs.Add(new HeroTrainNodePartObject(part, sa, Parent!));
        checkEnterRuin();
    }

    /// <param name="callback">Called when the strike is over.</param>
    public void playAtk(Action? callback)
    {
        isStriking = true;
        Scope.After(sa.setAnimation(pose = "atk", false), () =>
        {
            callback?.Invoke();
            Hold("hold");
            Scope.After(Pride, () =>
            {
                isStriking = false;
                checkEnterRuin();
            });
        });
    }

    private void checkEnterRuin()
    {
        if (isStriking)
            return;

        partObjs.ForEach(static marker => marker.checkRuin());
        Hold(partObjs.Exists(static marker => marker.ruin) ? "hold1" : "hold");
    }

    private void Hold(string animation)
    {
        if (animation != pose)
            sa.setAnimation(pose = animation, true);
    }
}
