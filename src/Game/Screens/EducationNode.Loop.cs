using Engine;
using Game.Screens;

namespace EducationUI;

/// <summary>What happens in each frame, in this order.</summary>
public partial class EducationNode
{
    public EduGameStatus status { get; set; }

    public void GameUpdate()
    {
        update(Time.Delta);
        lateUpdate(Time.Delta);
    }

    public void update(float dt)
    {
        mainData.update(dt);
        switch (status)
        {
            case EduGameStatus.Prepare:
                status = EduGameStatus.Start;
                break;
            case EduGameStatus.Start:
                status = EduGameStatus.Progress;
                break;
            case EduGameStatus.Progress:
                progressUpdate(dt);
                break;
        }
    }

    public void progressUpdate(float dt) => battleObject.update(dt);

    public void lateUpdate(float dt) => mainData.lateUpdate(dt);
}
