// Clock, scenes and stores exist once per program, so the tests of one process run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
