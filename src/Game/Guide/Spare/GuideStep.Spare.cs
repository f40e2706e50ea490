namespace Game.Guide;

partial class GuideStep
{
    public GuideConfig guideConfig => guideData.config;
}
