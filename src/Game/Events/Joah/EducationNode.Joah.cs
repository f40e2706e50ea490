namespace EducationUI;

/// <summary>Announces finished tasks of the monthly pass.</summary>
public partial class EducationNode
{
    private void startJoah() =>
        Scope.Listen(mainData, it => it.joahTaskCompleteEvent += task => GuideAnimeManager.Instance.addJoahGetAnime(task));
}
